import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { Transaction } from '@/shared/domain/customerRecords';
import { customerIdvRequiredSelector } from '@/state/customer/selectors';
import { type BrowserInfo, SEVERAL_PURCHASES } from '@/state/spend/payNow/types';
import { Box } from '@/ui/layout/Box';
import { DrawerButtons } from './buttons/DrawerButtons';
import { DrawerBody } from './DrawerBody';
import { FiguresMissing } from './FiguresMissing';
import { IdvRequiredBox } from './IdvRequiredBox';
import { NextStep } from './NextStep';
import type { PayOptionName } from './options/PayOption';
import { PaymentOutcome } from './PaymentOutcome';
import { isAllowedInPart } from './partialPayment';
import { trackingPropsOf } from './trackingProps';
import { useLatestFigures } from './useLatestFigures';
import { usePaymentOf } from './usePaymentOf';
import { usePayOption } from './usePayOption';

interface PayNowConversationProps {
  transaction: Transaction | undefined;
  firstOption: PayOptionName | undefined;
  browserInfo: BrowserInfo | undefined;
  onClose: () => void;
}

/** The content of the payment sheet: the customer chooses how much to pay and how, and then sees the outcome. */
export function PayNowConversation({
  transaction,
  firstOption,
  browserInfo,
  onClose,
}: PayNowConversationProps) {
  const subject = transaction?.gpsTransactionId ?? SEVERAL_PURCHASES;
  const payment = usePaymentOf(subject);
  const { isUpToDate, hasFailed, refresh } = useLatestFigures(subject);
  const { options, selected, selectOption, payNowStep, setPayNowStep, isSeen, news } = usePayOption(
    transaction,
    firstOption,
  );
  const [customAmount, setCustomAmount] = useState(0);
  const isIdvRequired = useSelector(customerIdvRequiredSelector);

  if (isIdvRequired && !payment) return <IdvRequiredBox onClose={onClose} />;
  if (!payment && (hasFailed || options.length === 0)) {
    return (
      <FiguresMissing hasFailed={hasFailed} isUpToDate={isUpToDate} onRetry={refresh} onClose={onClose} />
    );
  }
  const partialPayment = isAllowedInPart(customAmount, transaction) ? customAmount : 0;
  const amountToPay = selected ? (selected.amount ?? partialPayment) : 0;
  return (
    <Box mh="m" gap={24}>
      {payment?.outcome ? (
        <NextStep>
          <PaymentOutcome
            {...payment}
            outcome={payment.outcome}
            trackingProps={trackingPropsOf(transaction)}
          />
        </NextStep>
      ) : (
        <DrawerBody
          transaction={transaction}
          options={options}
          news={news}
          payNowStep={payNowStep}
          selectedPayOption={selected?.option}
          onOptionSelected={selectOption}
          customAmount={customAmount}
          setCustomAmount={setCustomAmount}
          amountToPay={amountToPay}
        />
      )}
      <DrawerButtons
        transaction={transaction}
        payNowStep={payNowStep}
        setPayNowStep={setPayNowStep}
        selectedPayOption={selected?.option}
        amountToPay={amountToPay}
        browserInfo={browserInfo}
        payment={payment}
        isUpToDate={isUpToDate && isSeen}
        onClose={onClose}
      />
    </Box>
  );
}
