import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { deviceInfo } from '@/platform/deviceInfo';
import { PerformanceMeasureView } from '@/platform/performanceProfiler';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useFetchMissing } from '@/shared/store/useFetchMissing';
import { colors } from '@/shared/theme/colors';
import { fetchCustomerDetails, fetchCustomerSpend } from '@/state/customer/actions';
import {
  customerDetailsSelector,
  customerNameSelector,
  customerSpendSelector,
} from '@/state/customer/selectors';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { currentRetailerSelector } from '@/state/spend/retailer/selectors';
import { useWasOpened } from '@/ui/hooks/useWasOpened';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { SettingsSection } from '@/ui/lists/SettingsSection';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { useTextValue } from '@/ui/text/TextValue';
import { settingsMessages as messages } from './messages';
import { usePlanName } from './usePlanName';
import { useSettingsItems } from './useSettingsItems';
import { useUpdateHash } from './useUpdateHash';

/** My Account: leads to the customer's details, cards and settings. */
export function SettingsScreen() {
  const dispatch = useDispatch();
  const { accountSettings, cardAndPrivacy, refer, other } = useSettingsItems();
  const planName = useTextValue(usePlanName());
  const { defaultSignature: name } = useSelector(customerNameSelector);
  const { id: retailerId, departmentId } = useSelector(currentRetailerSelector) ?? {};
  const isReferralOn = useLDFlag(BooleanFlag.SHOW_REFERRAL);
  const updateHash = useUpdateHash();
  useFetchMissing(fetchCustomerDetails, !useSelector(customerDetailsSelector));

  const isInFront = useIsFocused();
  const isSpendKnown = useSelector(customerSpendSelector) !== undefined;
  // What the customer may spend is fetched when the screen is first opened, and at each return until it is known.
  const isAsking = useWasOpened() && (isInFront || isSpendKnown);

  useEffect(() => {
    if (isAsking) dispatch(fetchCustomerSpend.start({ retailerId, departmentId }));
  }, [dispatch, isAsking, retailerId, departmentId]);

  return (
    <PerformanceMeasureView screenName={RouteNames.SETTINGS}>
      <ScreenBox colorMode="light" expanded insetTopEnabled>
        <ScrollableBox bounces={false} flexGrow={1}>
          <Box ph="m" pt="l" pb="m">
            {planName && (
              <StyledText type="CaptionBold" mb="xs" testID="product-info-text">
                {planName}
              </StyledText>
            )}
            <FormattedMessage {...messages.myAccount} type="Title1" role="heading" />
            <StyledText type="Title3Regular" mt="xs">
              {name}
            </StyledText>
          </Box>
          <SettingsSection rows={accountSettings} messages={messages} divider />
          <SettingsSection rows={cardAndPrivacy} messages={messages} divider />
          {isReferralOn && <SettingsSection rows={refer} messages={messages} divider />}
          <SettingsSection rows={other} messages={messages} divider />
          <Box backgroundColor={colors.lightGrey} flexGrow={1} justifyContent="flex-end" p="m">
            <StyledText type="Caption" color="darkGrey" center>
              {`v${deviceInfo.appVersion} ${updateHash}`}
            </StyledText>
          </Box>
        </ScrollableBox>
      </ScreenBox>
    </PerformanceMeasureView>
  );
}
