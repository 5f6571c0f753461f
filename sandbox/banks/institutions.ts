import type { OpenBankingInstitution } from '../../state/settings/types.ts';

const PLACES = [
  'Amberfield',
  'Applethorpe',
  'Birchmere',
  'Brackenholm',
  'Cindervale',
  'Copperby',
  'Driftholm',
  'Dunwick',
  'Eastmoor',
  'Elderwater',
  'Foxholt',
  'Greyfen',
  'Hollowby',
  'Inglebeck',
  'Juniperstone',
  'Kestrelby',
  'Larkstone',
  'Mossgate',
  'Netherwick',
  'Oakenby',
  'Pebblecombe',
  'Quillham',
  'Rowanhythe',
  'Saltby',
  'Thornwater',
  'Umberley',
  'Velvetmoor',
  'Windlemere',
  'Yarrowdale',
  'Zephyrby',
];

/** The banks' names by id: a hundred to choose from, and "Hidden Bank", whose id the app leaves out of its list. */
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
  ...Object.fromEntries(
    PLACES.flatMap((place) => [`${place} Bank`, `${place} Building Society`, `${place} Credit Union`]).map(
      (name) => [name.toLowerCase().replaceAll(' ', '-'), name],
    ),
  ),
};

const WITHOUT_LOGO = 'wellspring-bank';

export const bankLogoOf = (id: string, origin: string): string => `${origin}/gb.assets/banks/${id}.svg`;

export const describeInstitutions = (origin: string): OpenBankingInstitution[] =>
  Object.entries(INSTITUTIONS)
    .toSorted(([, name], [, next]) => name.localeCompare(next))
    .map(([id, name]) => ({
      id,
      name,
      media:
        id === WITHOUT_LOGO ? [] : [{ type: 'logo', source: `${origin}/gb.assets/banks/${id}/wordmark.svg` }],
    }));
