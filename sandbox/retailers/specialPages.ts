import type { Retailer } from '../../shared/domain/retailerRecords.ts';

/** Extra content for the pages of a few shops. `site` is the address of the shop's own site. */
export const specialPages = (site: string): Record<string, Partial<Retailer>> => ({
  'Alder & Wren': { tags: 'fashion, basket-banner' },
  'Handset Harbour': { tags: 'electronics,basket-banner' },
  Dewfield: {
    bestOffer: {
      cssClass: 'bicester-village',
      title: 'An evening at the mill',
      text: `<p>Show your <strong>Varbo card</strong> for a free consultation.</p><a href="${site}">Book ahead</a>`,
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
});
