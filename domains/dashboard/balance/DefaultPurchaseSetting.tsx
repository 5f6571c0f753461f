import { useNavigation } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { UserSettingType } from '@/shared/domain/account';
import { PurchaseType } from '@/shared/domain/purchase';
import { TrackingContext, TrackingEventType, TrackingScreenName } from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { useUserSetting } from '@/state/settings/useUserSetting';
import { commonVarboExpressTrackingPropertiesSelector } from '@/state/spend/tracking/selectors';
import { setPurchaseDefaultSettingOrigin } from '@/state/spend/unlock/actions';
import { HitRoom } from '@/ui/controls/HitRoom';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { Divider } from '@/ui/layout/Divider';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { LARGEST_FONT } from './BalanceSection';
import { balanceMessages as messages } from './messages';

/** How purchases in stores are paid by default. A tap leads to the setting. */
export function DefaultPurchaseSetting() {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const isExpressOn = useLDFlag(BooleanFlag.VARBO_EXPRESS_ENABLED);
  const purchaseType = useUserSetting(UserSettingType.IN_STORE_PURCHASE_TYPE_DEFAULT)?.value;
  const trackingProperties = useSelector(commonVarboExpressTrackingPropertiesSelector);

  const open = () => {
    mixpanelTrack(TrackingContext.EXPRESS_HOMEPAGE_DEFAULT_PURCHASE_SETTING, {
      event_type: TrackingEventType.BUTTON_TAP,
      screen: TrackingScreenName.STOREFRONT,
      ...trackingProperties,
    });
    dispatch(setPurchaseDefaultSettingOrigin(RouteNames.DASHBOARD));
    navigate(RouteNames.TAB_STACK, {
      screen: RouteNames.ACCOUNT_STACK,
      params: { screen: RouteNames.DEFAULT_PURCHASE_SETTINGS, initial: false },
    });
  };

  if (!isExpressOn || !purchaseType) return null;
  return (
    <>
      <Divider />
      <Box
        horizontal
        centered
        justifyContent="space-between"
        flexWrap="wrap"
        ph="m"
        pt="s"
        pb="m"
        testID="default-purchase-setting-section"
      >
        <FormattedMessage
          {...messages.defaultSetting}
          type="Caption"
          color="darkGrey"
          mt="xxs"
          maxFontSizeMultiplier={LARGEST_FONT}
          testID="default-setting-label"
        />
        <SelectableBox horizontal centered activeOpacity={0} onPress={open} testID="default-setting-button">
          <HitRoom />
          <FormattedMessage
            {...(purchaseType === PurchaseType.BNPL ? messages.payin4 : messages.payin1)}
            type="BodyBold"
            mr="m"
            maxFontSizeMultiplier={LARGEST_FONT}
            testID="default-setting-text"
          />
          <Icon name="ChevronRight" width={7} height={14} mt="xs" />
        </SelectableBox>
      </Box>
    </>
  );
}
