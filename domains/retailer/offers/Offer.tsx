import type { Retailer } from '@/shared/domain/retailerRecords';
import { BicesterVillageOffer } from './BicesterVillageOffer';

type OfferProps = NonNullable<Retailer['bestOffer']>;

/** What a shop offers to the app's customers. Only offers for Bicester Village are shown. */
export const Offer = ({ cssClass, ...offer }: OfferProps) =>
  cssClass === 'bicester-village' && <BicesterVillageOffer {...offer} />;
