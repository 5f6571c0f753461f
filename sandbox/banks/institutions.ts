import type { OpenBankingInstitution } from '../../state/settings/types.ts';

/** By id. None of these banks exists but in the app's own list of banks that it hides. */
export const INSTITUTIONS: Record<string, string> = {
  'alderman-bank': 'Alderman Bank',
  'bridgewater-savings': 'Bridgewater Savings',
  'coalport-bank': 'Coalport Bank',
  'fen-and-marsh': 'Fen & Marsh',
  'harbour-mutual': 'Harbour Mutual',
  'millstone-bank': 'Millstone Bank',
  'northgate-building-society': 'Northgate Building Society',
  'penny-lane-bank': 'Pennywhistle Bank',
  starling_ob: 'Hidden Bank',
  'tallyho-money': 'Tallyho Money',
  'wellspring-bank': 'Wellspring Bank',
};

const WITHOUT_LOGO = 'wellspring-bank';

export const bankLogoOf = (id: string, origin: string): string => `${origin}/gb.assets/banks/${id}.svg`;

export const describeInstitutions = (origin: string): OpenBankingInstitution[] =>
  Object.entries(INSTITUTIONS).map(([id, name]) => ({
    id,
    name,
    media: id === WITHOUT_LOGO ? [] : [{ type: 'logo', source: bankLogoOf(id, origin) }],
  }));
