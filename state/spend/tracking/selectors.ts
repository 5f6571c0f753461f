import { createSelector } from '@reduxjs/toolkit';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { PurchaseUnlockType } from '@/shared/domain/purchase';
import {
  TrackingDomain,
  TrackingEventType,
  TrackingFeature,
  TrackingSubFeature,
} from '@/shared/domain/tracking';
import { storefrontCurrentStoreSelector } from '@/state/customer/selectors';
import { generateFlagSelector } from '@/state/flags/selectors';
import { settingsCardPushActiveWalletSelector } from '@/state/settings/selectors';
import { currentRetailerSelector } from '../retailer/selectors';
import { retailerPurchaseUnlockTypeSelector } from '../unlock/selectors';

const purchaseTracking = { domain: TrackingDomain.SPEND, feature: TrackingFeature.PURCHASE };

export const commonPurchaseTrackingPropertiesSelector = createSelector(
  [
    retailerPurchaseUnlockTypeSelector,
    currentRetailerSelector,
    storefrontCurrentStoreSelector,
    settingsCardPushActiveWalletSelector,
    generateFlagSelector(BooleanFlag.NEW_ECJ_FLOW_ENABLED),
  ],
  (unlockType, retailer, storefront, variant, isNewJourney) => {
    const purchase = {
      [PurchaseUnlockType.NONE]: { sub_feature: '', retailer: '' },
      [PurchaseUnlockType.ANYWHERE]: {
        sub_feature: isNewJourney ? 'new_ecj_varbo_anywhere' : 'ecj_varbo_anywhere',
        retailer: 'varbo_anywhere',
      },
      [PurchaseUnlockType.RETAILER]: {
        sub_feature: isNewJourney ? 'new_ecj_varbo_merchant' : 'ecj_varbo_merchant',
        retailer: retailer?.companyName,
        retailer_id: retailer?.id,
        storeType: retailer?.storeType,
      },
    };
    return { ...purchaseTracking, ...purchase[unlockType], storefront, variant };
  },
);

export const commonPurchaseButtonTapPropertiesSelector = createSelector(
  [commonPurchaseTrackingPropertiesSelector],
  (properties) => ({ event_type: TrackingEventType.BUTTON_TAP, ...properties }),
);

export const commonVarboExpressTrackingPropertiesSelector = createSelector(
  [settingsCardPushActiveWalletSelector],
  (variant) => ({ ...purchaseTracking, sub_feature: TrackingSubFeature.VARBO_EXPRESS, variant }),
);

export const common3DSTrackingPropertiesSelector = createSelector(
  [settingsCardPushActiveWalletSelector],
  (variant) => ({ ...purchaseTracking, sub_feature: TrackingFeature.THREE_DS, variant }),
);
