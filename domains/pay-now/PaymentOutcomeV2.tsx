import { useIntl } from 'react-intl';
import { formatCurrency } from '@/shared/domain/money';
import { Status3ds } from '@/shared/domain/payment';
import type { EarlyPayment, PayNow3dsOutcome } from '@/state/spend/payNow/types';
import { Button } from '@/ui/controls/Button';
import { useAnnouncement } from '@/ui/hooks/useAnnouncement';
import { useIsSettled } from '@/ui/hooks/useIsSettled';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { StyledText } from '@/ui/text/StyledText';
import { useOutcomeSeen } from './buttons/useOutcomeSeen';
import { outcomeMessages, payNowMessages } from './messages';
import { NextStep } from './NextStep';
import { PaymentFailure } from './PaymentFailure';

interface PaymentOutcomeV2Props extends EarlyPayment {
  outcome: PayNow3dsOutcome;
  onClose: () => void;
}

/** Tells the customer how the payment for the ticked instalments ended. */
export function PaymentOutcomeV2({ subject, amount, currency, outcome, onClose }: PaymentOutcomeV2Props) {
  const noteSeen = useOutcomeSeen(subject);
  const isSettled = useIsSettled(outcome, true);
  const isPaid = outcome.status === Status3ds.CREATED;
  const thanks = useIntl().formatMessage(outcomeMessages.thanksForYourPayment, {
    amount: formatCurrency(currency, amount),
  });
  useAnnouncement(isPaid ? thanks : undefined);
  return (
    <Box mh="m">
      <NextStep>
        {isPaid ? (
          <Box centered gap={24} mv="m" role="alert">
            <Icon name="CheckMarkCircle" size={60} color="forestGreen" />
            <StyledText type="Title1" center role="heading">
              {thanks}
            </StyledText>
          </Box>
        ) : (
          <PaymentFailure outcome={outcome} />
        )}
        <Button
          title={isPaid ? payNowMessages.done : outcomeMessages.gotIt}
          onPress={() => {
            noteSeen();
            onClose();
          }}
          settling={!isSettled}
          testID="pay-now-multi-bottom-modal-button"
        />
      </NextStep>
    </Box>
  );
}
