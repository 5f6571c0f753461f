import { useIntl } from 'react-intl';
import { useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { UserSettingType } from '@/shared/domain/account';
import { CountryCode } from '@/shared/domain/country';
import {
  getButtonTappedProperties,
  TrackingContext,
  TrackingDomain,
  TrackingFeature,
  TrackingScreenName,
  TrackingSubFeature,
} from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useCountry } from '@/state/app/useCountry';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { settingsCardPushActiveWalletSelector } from '@/state/settings/selectors';
import { useUserSetting } from '@/state/settings/useUserSetting';
import { useSnoozeUnlocked } from '@/state/spend/snooze/useSnoozeUnlocked';
import type { SettingsItem } from '@/ui/lists/SettingsItem';
import { settingsMessages as messages } from './messages';

/** The card's settings that this customer is offered. */
export function useCardSettings(): SettingsItem<keyof typeof messages>[] {
  const { formatMessage } = useIntl();
  const isBritish = useCountry().countryCode === CountryCode.GB;
  const isExpressOn = useLDFlag(BooleanFlag.VARBO_EXPRESS_ENABLED);
  const isAutoBillingOn = useLDFlag(BooleanFlag.AUTOBILLING_MASTER_TOGGLE);
  const hasWalletDefault = Boolean(useUserSetting(UserSettingType.DEFAULT_WALLET_PURCHASE_TYPE));
  const wallet = useSelector(settingsCardPushActiveWalletSelector) ?? 'defaultWallet';
  const { showSnoozeUnlockedSetting } = useSnoozeUnlocked();

  const rows: (SettingsItem<keyof typeof messages> | false)[] = [
    isBritish &&
      !isExpressOn &&
      hasWalletDefault && {
        labelMessageId: wallet,
        route: RouteNames.VARBO_UNLOCKED,
        testID: 'digital_wallet_default',
        tracking: getButtonTappedProperties({
          screen_name: TrackingScreenName.SETTINGS,
          event_name: TrackingContext.WALLET_DEFAULT,
          domain: TrackingDomain.SPEND,
          feature: TrackingFeature.PURCHASE,
          button_text: formatMessage(messages[wallet]),
          sub_feature: TrackingSubFeature.WALLET_TOGGLE_SETTING,
          variant: wallet,
        }),
      },
    isBritish && { labelMessageId: 'boost', route: RouteNames.BOOST, testID: 'settings-item-boost' },
    isExpressOn === true && {
      labelMessageId: 'defaultPurchaseSettings',
      route: RouteNames.DEFAULT_PURCHASE_SETTINGS,
      testID: 'settings-item-default-purchase',
    },
    isAutoBillingOn === true && {
      labelMessageId: 'autoBilling',
      route: RouteNames.AUTO_BILLING_PREFERENCE,
      testID: 'settings-item-autobilling',
    },
    showSnoozeUnlockedSetting && {
      labelMessageId: 'snooze',
      route: RouteNames.SNOOZE,
      testID: 'settings-item-snooze',
      tracking: getButtonTappedProperties({
        screen_name: TrackingScreenName.VARBO_CARD,
        event_name: TrackingScreenName.UNLOCK_SNOOZE,
        domain: TrackingDomain.SPEND,
        feature: TrackingFeature.PAYMENT,
        button_text: formatMessage(messages.snooze),
        sub_feature: TrackingSubFeature.SNOOZE,
      }),
    },
  ];
  return rows.filter((row) => row !== false).map((row) => ({ ...row, bottomBorder: true }));
}
