import { useSelector } from 'react-redux';
import { navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import {
  customerEmailIdSelector,
  customerEmailVerificationRequiredSelector,
} from '@/state/customer/selectors';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { messages } from './messages';
import { ProfileRow } from './ProfileRow';

const verify = () => navigate(RouteNames.SEND_EMAIL_VERIFICATION);

/** The customer's e-mail address. As long as it isn't verified, a press leads to the verification. */
export function EmailRow() {
  const emailId = useSelector(customerEmailIdSelector);
  const isUnverified = useSelector(customerEmailVerificationRequiredSelector);
  return (
    <ProfileRow icon="Mail" onPress={isUnverified ? verify : undefined} testID="email-row">
      <StyledText>{emailId}</StyledText>
      {isUnverified && (
        <StyledText type="Caption" color="darkGrey">
          <FormattedMessage {...messages.emailNotVerified} type="Caption" color="darkGrey" />{' '}
          <FormattedMessage
            {...messages.verifyEmail}
            type="Caption"
            color="brightBlue"
            textDecorationLine="underline"
            testID="email-verification-link"
          />
        </StyledText>
      )}
    </ProfileRow>
  );
}
