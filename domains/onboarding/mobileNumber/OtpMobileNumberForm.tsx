import { TrackingContext } from '@/shared/domain/tracking';
import { Button } from '@/ui/controls/Button';
import { FormScreen } from '@/ui/forms/FormScreen';
import { OTPInput } from '@/ui/forms/OTPInput';
import { useLoaderShown } from '@/ui/hooks/useLoaderShown';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { codeMessages as messages } from './messages';
import { CODE_LENGTH, useCodeCheck } from './useCodeCheck';
import type { Phone } from './usePhoneChecks';

interface OtpMobileNumberFormProps extends Phone {
  /** Whether an existing customer changes their number. Otherwise somebody is signing up. */
  isEditMode?: boolean;
}

export function OtpMobileNumberForm({ isEditMode = false, ...phone }: OtpMobileNumberFormProps) {
  const { boxes, isBusy, isRefused, canSubmit, onChange, submit, resend } = useCodeCheck(phone, isEditMode);
  return (
    <FormScreen
      isLoading={useLoaderShown(isBusy)}
      footer={
        <Button
          title={messages.next}
          onPress={submit}
          disabled={!canSubmit}
          testID="phone-number-otp-submit-btn"
          trackingContext={isEditMode ? undefined : TrackingContext.OTP}
        />
      }
    >
      <FormattedMessage {...messages.title} type="LargeTitle" center mt="m" mb="s" role="heading" />
      <FormattedMessage {...messages.description} values={{ ...phone }} color="darkGrey" center mb="l" />
      <OTPInput
        ref={boxes}
        otpLength={CODE_LENGTH}
        onChange={onChange}
        codeError={isRefused}
        disabled={isBusy}
      />
      <Box minHeight={20} mt="xs">
        {isRefused && (
          <FormattedMessage
            {...messages.invalidCode}
            type="CaptionBold"
            color="red"
            colorMode="light"
            role="alert"
          />
        )}
      </Box>
      <Box alignItems="flex-end" minHeight={44}>
        {!isBusy && (
          <FormattedMessage
            {...messages.resend}
            type="Subheadline"
            color="brightBlue"
            onPress={resend}
            testID="resend-otp"
          />
        )}
      </Box>
    </FormScreen>
  );
}
