import { useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import { getDateWithoutTimezoneConversion } from '@/shared/domain/calendarDates';
import { navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useFetchMissing } from '@/shared/store/useFetchMissing';
import { fetchCustomerDetails } from '@/state/customer/actions';
import {
  customerAddressSelector,
  customerDetailsSelector,
  customerIdvRequiredSelector,
  customerNameSelector,
} from '@/state/customer/selectors';
import { CustomerPermissions } from '@/state/settings/types';
import { Button } from '@/ui/controls/Button';
import { useOpenChat } from '@/ui/hooks/useOpenChat';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { SettingsSection } from '@/ui/lists/SettingsSection';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledFormattedDate } from '@/ui/text/StyledFormattedDate';
import { StyledText } from '@/ui/text/StyledText';
import { EmailRow } from './EmailRow';
import { linesOf } from './linesOf';
import { messages } from './messages';
import { ProfileRow } from './ProfileRow';
import { useCustomerPermissions } from './useCustomerPermissions';

const editName = () => navigate(RouteNames.EDIT_PREFERRED_NAME);
const editNumber = () => navigate(RouteNames.EDIT_MOBILE_NUMBER);
const editAddress = () =>
  navigate(RouteNames.ADDRESS, { redirect: () => navigate(RouteNames.EDIT_ADDRESS_PREVIEW) });
const deactivate = () => {
  mixpanelTrack('deactivate_account_settings_pressed');
  navigate(RouteNames.DEACTIVATE_ACCOUNT);
};

/** What Varbo knows about the customer, and the ways to change it. */
export function ProfileScreen() {
  const openChat = useOpenChat();
  const permissions = useCustomerPermissions();
  const isIdvRequired = useSelector(customerIdvRequiredSelector);
  const { defaultSignature } = useSelector(customerNameSelector);
  const details = useSelector(customerDetailsSelector);
  const { countryCode, contactNumber, dob } = details ?? {};
  const address = useSelector(customerAddressSelector);
  useFetchMissing(fetchCustomerDetails, !details);

  return (
    <ScreenBox colorMode="light" expanded>
      <ScrollableBox insetBottomEnabled>
        {isIdvRequired && (
          <Box p="l" gap={16} testID="onfido-container">
            <FormattedMessage {...messages.completeIdVerification} center />
            <Button
              title={messages.goToOnfido}
              onPress={() => navigate(RouteNames.ONFIDO)}
              testID="onfido-btn"
            />
          </Box>
        )}
        <ProfileRow
          icon="SinglePerson"
          onPress={editName}
          editTestID="edit-preferred-name-link"
          testID="preferred-name-row"
        >
          <StyledText>{defaultSignature}</StyledText>
        </ProfileRow>
        <EmailRow />
        <ProfileRow
          icon="Telephone"
          onPress={permissions.includes(CustomerPermissions.CONTACT_NUMBER) ? editNumber : undefined}
          editTestID="edit-mobile-number-link"
          testID="phone-row"
        >
          {countryCode && contactNumber && (
            <StyledText testID="phone-row-value">{`+${countryCode} ${contactNumber}`}</StyledText>
          )}
        </ProfileRow>
        <ProfileRow icon="Cake" testID="birthday-row">
          {dob && <StyledFormattedDate value={getDateWithoutTimezoneConversion(dob)} year="numeric" />}
        </ProfileRow>
        <ProfileRow
          icon="House"
          onPress={permissions.includes(CustomerPermissions.HOME_ADDRESS) ? editAddress : undefined}
          editTestID="edit-address-link"
          testID="address-row"
        >
          <StyledText>{details && (linesOf(address) || '-')}</StyledText>
        </ProfileRow>
        <SettingsSection
          messages={messages}
          rows={[
            {
              labelMessageId: 'contactSupport',
              onPress: () => openChat({ origin: 'contact-support', screen: 'profile-screen' }),
              bottomBorder: true,
              testID: 'contact-support-link',
            },
            { labelMessageId: 'deactivate', onPress: deactivate, testID: 'deactivate-varbo-link' },
          ]}
        >
          <FormattedMessage
            {...messages.wantToChangeSomething}
            type="BodyBold"
            role="heading"
            mh="l"
            mt="xl"
            mb="s"
          />
        </SettingsSection>
      </ScrollableBox>
    </ScreenBox>
  );
}
