import { useSelector } from 'react-redux';
import { mixpanelTrack } from '@/app/services/analytics';
import { useSmartlookSensitiveRef } from '@/app/services/sessionRecording';
import { getLast4CardNumberDigits } from '@/domains/card/cardNumber';
import { TrackingContext } from '@/shared/domain/tracking';
import { Box } from '@/shared/ui/layout/Box';
import { FormattedMessage } from '@/shared/ui/text/FormattedMessage';
import { useResetVGSCollector } from '@/shared/ui/vault/useResetVGSCollector';
import { VGSCVCInput } from '@/shared/ui/vault/vaultFields';
import { useDebitCard } from '@/state/customer/useDebitCard';
import { payNowCodeRefusedSelector } from '@/state/spend/payNow/selectors';
import { CODE_FIELD } from '@/state/spend/payNow/types';
import { payNowMessages as messages } from '../messages';
import { paymentDetailsCommonTrackingProps } from '../trackingProps';

const FIELDS = [CODE_FIELD];

/** Where the security code of the linked card is typed. Only the vault gets to know it. */
export function VGSCVCInputBox() {
  const [card] = useDebitCard();
  const isRefused = useSelector(payNowCodeRefusedSelector);
  const sensitive = useSmartlookSensitiveRef(true);
  useResetVGSCollector(FIELDS);

  // The field itself takes the touch.
  const trackTap = () => {
    mixpanelTrack(
      `${paymentDetailsCommonTrackingProps.screen_name}_${TrackingContext.CVV_INPUT}`,
      paymentDetailsCommonTrackingProps,
    );
    return false;
  };
  return (
    <Box testID="provide-cvv-container">
      <FormattedMessage
        {...messages.provideCVV}
        values={{ cardEnding: getLast4CardNumberDigits(card?.cardNumber) }}
        center
        mb="m"
        testID="provide-cvv-title"
      />
      <Box ref={sensitive} onStartShouldSetResponderCapture={trackTap}>
        <VGSCVCInput name={CODE_FIELD} placeholder={messages.cvv} required hasError={isRefused} />
      </Box>
    </Box>
  );
}
