import { useState } from 'react';
import { useSelector } from 'react-redux';
import { BrowserInfoPage } from '@/domains/three-ds/BrowserInfoPage';
import type { Transaction } from '@/shared/domain/customerRecords';
import { PaymentOptions } from '@/shared/domain/payment';
import { getTransactionState } from '@/shared/domain/transactionState';
import { payNowOptionSelectedSelector } from '@/state/spend/payNow/selectors';
import { type BrowserInfo, SEVERAL_PURCHASES } from '@/state/spend/payNow/types';
import { useWhen } from '@/ui/hooks/useWhen';
import type { PayOptionName } from './options/PayOption';
import { useOfferedOptions } from './options/useOfferedOptions';
import { PayNowConversation } from './PayNowConversation';
import { PayNowSheet, type PayNowSheetProps } from './PayNowSheet';
import { useReopening } from './useReopening';

interface PayNowBottomSheetProps extends PayNowSheetProps {
  /** The purchase that is paid. Without it, instalments of several purchases are paid. */
  transaction?: Transaction;
}

/** Pays one purchase early, or several at once. The customer chooses among a few sums. */
export function PayNowBottomSheet({ ref, transaction, onOpen, onClose }: PayNowBottomSheetProps) {
  const subject = transaction?.gpsTransactionId ?? SEVERAL_PURCHASES;
  const { isLastPayment } = getTransactionState(transaction);
  const keptOption = useSelector(payNowOptionSelectedSelector);
  const [browserInfo, setBrowserInfo] = useState<BrowserInfo>();
  /** The option that is already chosen when the sheet opens. */
  const [firstOption, setFirstOption] = useState<PayOptionName>();

  useWhen(isLastPayment, () => setFirstOption(PaymentOptions.PayNextInstalment));
  useReopening({
    subject,
    isPaidOff: useOfferedOptions(transaction).options.length === 0,
    reopen: () => {
      setFirstOption(keptOption);
      onOpen();
    },
  });

  const close = () => {
    setFirstOption(undefined);
    onClose();
  };
  return (
    <>
      <BrowserInfoPage onCollected={setBrowserInfo} />
      <PayNowSheet ref={ref} subject={subject} onClose={close}>
        <PayNowConversation
          transaction={transaction}
          firstOption={firstOption}
          browserInfo={browserInfo}
          onClose={onClose}
        />
      </PayNowSheet>
    </>
  );
}
