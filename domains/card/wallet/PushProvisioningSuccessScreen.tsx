import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { WalletService } from '@/platform/deviceWalletTypes';
import { UserSettingType } from '@/shared/domain/account';
import { getWalletName } from '@/shared/domain/getWalletName';
import { formatCurrencyAsWholeNumber } from '@/shared/domain/money';
import { PurchaseType } from '@/shared/domain/purchase';
import {
  getButtonTappedProperties,
  TrackingContext,
  TrackingDomain,
  TrackingFeature,
  TrackingScreenName,
} from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { customerCurrencySelector, customerPlanDefaultPurchaseFeeSelector } from '@/state/customer/selectors';
import { useUserSetting } from '@/state/settings/useUserSetting';
import { useRCA } from '@/state/spend/agreements/useRCA';
import { Button } from '@/ui/controls/Button';
import { useRewardsPercentage } from '@/ui/hooks/useRewardsPercentage';
import { Contactless } from '@/ui/icons/Contactless';
import { GooglePayNew } from '@/ui/icons/GooglePayNew';
import { SamsungPay } from '@/ui/icons/SamsungPay';
import { Box } from '@/ui/layout/Box';
import { OnboardingImage } from '@/ui/layout/OnboardingImage';
import { PictureRoom } from '@/ui/layout/PictureRoom';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { successMessages as messages } from './messages';
import { useStartShopping } from './useStartShopping';
import { WalletPage } from './WalletPage';

const NOTES = {
  [WalletService.Apple]: messages.appleNote,
  [WalletService.Google]: messages.googleNote,
  [WalletService.Samsung]: messages.samsungNote,
};

/** The settings that say how purchases with the wallet are paid. */
const DEFAULTS = [
  UserSettingType.DEFAULT_WALLET_PURCHASE_TYPE,
  UserSettingType.IN_STORE_PURCHASE_TYPE_DEFAULT,
  UserSettingType.ONLINE_PURCHASE_TYPE_DEFAULT,
];

/** Shown once the card is in the wallet. Tells how purchases with the wallet are paid, and offers to change that. */
export function PushProvisioningSuccessScreen() {
  const { navigate } = useNavigation();
  const { walletService, sub_feature, variant } = useRouteParams<'PushProvisioningSuccessScreen'>();
  const { nonAffiliateRewardsPercentage } = useRewardsPercentage();
  const currency = useSelector(customerCurrencySelector);
  const fee = useSelector(customerPlanDefaultPurchaseFeeSelector);
  const usual = useUserSetting(UserSettingType.IN_STORE_PURCHASE_TYPE_DEFAULT);
  const isUsualKnown = usual !== undefined;
  const paysInFour = usual?.value === PurchaseType.BNPL;
  const startShopping = useStartShopping();
  const { wallet } = getWalletName(walletService);
  // Finds out whether the customer has to sign before they can change the default.
  useRCA();

  const changeDefault = () =>
    navigate(RouteNames.UNLOCKED_CONFIRMATION, {
      changeToPurchaseType: paysInFour ? PurchaseType.VARBO_NOW : PurchaseType.BNPL,
      settingNames: DEFAULTS,
      navigatedFrom: RouteNames.PUSH_PROVISIONING_SUCCESS,
    });

  const tapOf = (event_name: string) =>
    getButtonTappedProperties({
      screen_name: TrackingScreenName.PUSH_PROVISIONING_SUCCESS,
      event_name,
      domain: TrackingDomain.SPEND,
      feature: TrackingFeature.PURCHASE,
      sub_feature,
      variant,
    });

  return (
    <WalletPage
      footer={
        <>
          <FormattedMessage {...NOTES[walletService]} type="Caption" center mv="s" />
          <PaymentMarks wallet={walletService} />
          {isUsualKnown && (
            <Button
              variant="secondary"
              title={paysInFour ? messages.changeDefaultToPayIn1 : messages.changeDefaultToPayIn4}
              onPress={changeDefault}
              mt="m"
              testID="change-default-button"
              tracking={tapOf(TrackingContext.CHANGE_DEFAULT_PAY_IN_4)}
            />
          )}
          <Button
            title={messages.startShopping}
            onPress={startShopping}
            mv="s"
            testID="start-shopping-button"
            tracking={tapOf(TrackingContext.START_SHOPPING)}
          />
        </>
      }
    >
      <PictureRoom aspectRatio={343 / 132}>
        <OnboardingImage name="Card" style={PICTURE} />
      </PictureRoom>
      <FormattedMessage {...messages.allDone} type="BodyBold" center mt="s" role="heading" />
      <FormattedMessage {...messages.youCanUse} values={{ wallet }} type="Caption" center mt="s" />
      {isUsualKnown && (
        <FormattedMessage
          {...(paysInFour ? messages.setYourDefaultToPayIn4 : messages.setYourDefaultToPayIn1)}
          values={{
            wallet,
            rewardsPercentage: nonAffiliateRewardsPercentage,
            feeAmount: formatCurrencyAsWholeNumber(currency, fee),
          }}
          type="Caption"
          center
          mt="m"
        />
      )}
    </WalletPage>
  );
}

/** The logos that a store shows if the wallet can pay there. Apple's wallet needs none. */
function PaymentMarks({ wallet }: { wallet: WalletService }) {
  if (wallet === WalletService.Apple) return null;
  return (
    <Box horizontal centered justifyContent="center" gap={16} testID="pushprov-success-paymentmarks">
      <Contactless />
      {wallet === WalletService.Google ? <GooglePayNew /> : <SamsungPay />}
    </Box>
  );
}

const PICTURE = { width: 216, height: '100%', resizeMode: 'contain' } as const;
