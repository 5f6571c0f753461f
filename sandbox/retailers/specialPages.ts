import type { Retailer } from '../../shared/domain/retailerRecords.ts';

/** What a few shops want to have said on their pages. */
export const SPECIAL_PAGES: Record<string, Partial<Retailer>> = {
  'Alder & Wren': { tags: 'fashion, basket-banner' },
  'Handset Harbour': { tags: 'electronics,basket-banner' },
  Dewfield: {
    bestOffer: {
      cssClass: 'bicester-village',
      title: 'An evening at the mill',
      text: '<p>Show your <strong>Varbo card</strong> for a free consultation. <em>Book ahead.</em></p>',
    },
  },
  'Trundle Cases': {
    notices: {
      notice: 'Orders are sent within two days.\n\nEngraved cases cannot be returned.',
      color: '#174a38',
      fontSize: 14,
      fontBold: false,
      fontItalic: true,
    },
  },
};
