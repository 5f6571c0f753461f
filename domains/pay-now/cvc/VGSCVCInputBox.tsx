import { useSelector } from 'react-redux';
import { getLast4CardNumberDigits } from '@/domains/card/cardNumber';
import { mixpanelTrack } from '@/services/analytics';
import { useSmartlookSensitiveRef } from '@/services/sessionRecording';
import { TrackingContext } from '@/shared/domain/tracking';
import { useDebitCard } from '@/state/customer/useDebitCard';
import { payNowCodeRefusedSelector } from '@/state/spend/payNow/selectors';
import { CODE_FIELD } from '@/state/spend/payNow/types';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { useResetVGSCollector } from '@/ui/vault/useResetVGSCollector';
import { VGSCVCInput } from '@/ui/vault/vaultFields';
import { payNowMessages as messages } from '../messages';
import { paymentDetailsCommonTrackingProps } from '../trackingProps';

const FIELDS = [CODE_FIELD];

/** Where the security code of the linked card is typed. Only the vault gets to know it. */
export function VGSCVCInputBox() {
  const [card] = useDebitCard();
  const isRefused = useSelector(payNowCodeRefusedSelector);
  const sensitive = useSmartlookSensitiveRef(true);
  useResetVGSCollector(FIELDS);

  // Returns `false` so that the field still gets the touch.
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
