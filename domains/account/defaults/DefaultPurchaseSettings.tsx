import { UserSettingType } from '@/shared/domain/account';
import { RouteNames } from '@/shared/navigation/routeNames';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { purchaseSettingsMessages as messages } from './messages';
import { PurchaseDefaultPage } from './PurchaseDefaultPage';
import { PurchaseSettingsSwitch } from './PurchaseSettingsSwitch';
import { usePurchaseDefault } from './usePurchaseDefault';
import { usePurchaseTerms } from './usePurchaseTerms';
import { useWayBackToDashboard } from './useWayBackToDashboard';

const { IN_STORE_PURCHASE_TYPE_DEFAULT, ONLINE_PURCHASE_TYPE_DEFAULT, DEFAULT_WALLET_PURCHASE_TYPE } =
  UserSettingType;

/** Where customers choose how a purchase is paid if they haven't enabled the card for it. */
export function DefaultPurchaseSettings() {
  const purchaseDefault = usePurchaseDefault(
    [IN_STORE_PURCHASE_TYPE_DEFAULT, ONLINE_PURCHASE_TYPE_DEFAULT, DEFAULT_WALLET_PURCHASE_TYPE],
    RouteNames.DEFAULT_PURCHASE_SETTINGS,
  );
  const { feeAmount, ...terms } = usePurchaseTerms();
  useWayBackToDashboard();

  return (
    <PurchaseDefaultPage {...purchaseDefault}>
      <FormattedMessage {...messages.defaultPurchaseSettings} type="BodyBold" center mb="m" role="heading" />
      <FormattedMessage {...messages.defaultPurchase} type="Caption" mb="m" />
      <FormattedMessage {...messages.youllAlwaysBeAble} type="Caption" mb="m" />
      <FormattedMessage {...messages.dontWorry} type="Caption" />
      <PurchaseSettingsSwitch onSettingChange={purchaseDefault.change} disabled={purchaseDefault.isSaving} />
      <FormattedMessage
        {...(purchaseDefault.isBNPL ? messages.payIn4Description : messages.payIn1Description)}
        values={{ ...terms, fee: feeAmount }}
        type="Caption"
        color="darkGrey"
      />
    </PurchaseDefaultPage>
  );
}
