import { useIntl } from 'react-intl';
import { useSelector } from 'react-redux';
import { commonMessages } from '@/i18n/commonMessages';
import { mailApp } from '@/platform/mailApp';
import { toast } from '@/shared/device/toast';
import { customerEmailIdSelector } from '@/state/customer/selectors';
import { Button } from '@/ui/controls/Button';
import { useOpenChat } from '@/ui/hooks/useOpenChat';
import { Box } from '@/ui/layout/Box';
import { OnboardingImage } from '@/ui/layout/OnboardingImage';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { messages } from './messages';
import { useEmailVerification } from './useEmailVerification';

/** Asks the customer to follow the link in the mail that verifies their address. */
export function SendEmailVerificationScreen() {
  const { formatMessage } = useIntl();
  const emailId = useSelector(customerEmailIdSelector) ?? '';
  const openChat = useOpenChat();
  const { resend } = useEmailVerification();

  const openInbox = () =>
    mailApp.openInbox(emailId).catch(() => toast.error(formatMessage(commonMessages.genericErrorMessage)));

  return (
    <ScreenBox colorMode="light" expanded insetBottomEnabled>
      <ScrollableBox flexGrow={1} centered justifyContent="center" p="m" style={ABOVE_TOAST} bounces={false}>
        <OnboardingImage aria-hidden name="EnvelopeWithHeart" resizeMode="contain" style={FITTING} />
        <FormattedMessage {...messages.title} type="Title1" center mv="m" role="heading" />
        {emailId && (
          <FormattedMessage
            {...messages.description}
            values={{ emailId }}
            color="darkGrey"
            center
            mb="s"
            style={WITHIN_SCREEN}
          />
        )}
        <Button
          variant="text"
          title={messages.resendEmail}
          onPress={resend}
          overrideTextProps={{ color: 'brightBlue' }}
          testID="resend-email-btn"
        />
        <Box alignSelf="stretch">
          <Button title={messages.openEmailApp} onPress={openInbox} testID="open-email-btn" />
        </Box>
        <Button
          variant="text"
          title={messages.wrongEmailAddress}
          onPress={() => openChat({ origin: 'wrong-email-address', screen: 'verify-email-screen' })}
          overrideTextProps={{ color: 'slate' }}
          testID="wrong-email-btn"
        />
      </ScrollableBox>
    </ScreenBox>
  );
}

/** Keeps the buttons clear of the toast that says that a new mail was sent. */
const ABOVE_TOAST = { paddingBottom: 174 };

/** The picture takes the room that the text and the buttons leave. */
const FITTING = { width: 160, height: 'auto', minHeight: 72, maxHeight: 160, flexGrow: 1 } as const;

/** Without this, a long address runs off the screen in a browser. */
const WITHIN_SCREEN = { maxWidth: '100%' } as const;
