import { PerformanceMeasureView } from '@/platform/performanceProfiler';
import { settings } from '@/shared/config/settings';
import { openLink } from '@/shared/device/openLink';
import { CountryCode } from '@/shared/domain/country';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useCountry } from '@/state/app/useCountry';
import { Button } from '@/ui/controls/Button';
import { FormScreen } from '@/ui/forms/FormScreen';
import { OTPInput } from '@/ui/forms/OTPInput';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { messages } from './messages';
import { useDeviceTrust } from './useDeviceTrust';

const CODE_LENGTH = 6;

/** Asks for the code that was sent to the customer's phone, before this device may sign them in. */
export function DeviceTrustScreen() {
  const { contactNumber, setEntry, isVerifying, isTrusted, isRefused, canVerify, verify, resend } =
    useDeviceTrust();
  return (
    <FormScreen
      footer={
        <Button
          title={messages.next}
          onPress={verify}
          disabled={!canVerify}
          activity={isVerifying}
          testID="phone-number-submit-btn"
        />
      }
    >
      <PerformanceMeasureView screenName={RouteNames.VERIFY_DEVICE_OTP} />
      <FormattedMessage {...messages.title} type="Title2" center mt="m" mb="s" role="heading" />
      {contactNumber && (
        <FormattedMessage
          {...messages.subtitle}
          values={{ contactNumber }}
          type="Body"
          color="darkGrey"
          center
          mb="l"
        />
      )}
      <OTPInput
        otpLength={CODE_LENGTH}
        onChange={setEntry}
        codeError={isRefused}
        disabled={isVerifying || isTrusted}
      />
      <Box alignItems="flex-end" mt="s" mb="l">
        <FormattedMessage
          {...messages.resendCode}
          type="Subheadline"
          color={isTrusted ? 'darkGrey' : 'brightBlue'}
          onPress={isTrusted ? undefined : resend}
        />
      </Box>
      <SupportLine />
    </FormScreen>
  );
}

function SupportLine() {
  const { select } = useCountry();
  const { GB, US } = settings.app.SUPPORT_EMAIL;
  const address = select({ [CountryCode.US]: US, fallback: GB });
  const helpEmail = (
    <StyledText type="CaptionBold" color="brightBlue" textDecorationLine="underline" testID="help-email-link">
      {address}
    </StyledText>
  );
  return (
    <FormattedMessage
      {...messages.needSupport}
      values={{ helpEmail }}
      type="Caption"
      center
      onPress={() => openLink(`mailto:${address}`)}
    />
  );
}
