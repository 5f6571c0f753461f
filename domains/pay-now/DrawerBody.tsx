import { useSelector } from 'react-redux';
import type { Transaction } from '@/shared/domain/customerRecords';
import { formatCurrency } from '@/shared/domain/money';
import { customerCurrencySelector } from '@/state/customer/selectors';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { CustomPaymentEntry } from './CustomPaymentEntry';
import { VGSCVCInputBox } from './cvc/VGSCVCInputBox';
import { payNowMessages as messages } from './messages';
import { NextStep } from './NextStep';
import type { PayOption, PayOptionName } from './options/PayOption';
import { PayOptions } from './options/PayOptions';
import { PayNowStep } from './PayNowStep';

interface DrawerBodyProps {
  transaction: Transaction | undefined;
  options: PayOption[];
  /** Names what has changed since the customer last read the options; false if nothing has. */
  news: string | false;
  payNowStep: PayNowStep;
  selectedPayOption: PayOptionName | undefined;
  onOptionSelected: (option: PayOptionName) => void;
  /** The amount of a partial payment, as far as the customer has typed it. */
  customAmount: number;
  setCustomAmount: (amount: number) => void;
  amountToPay: number;
}

/** Asks the customer how much to pay, and then for the card's security code. */
export function DrawerBody({
  transaction,
  options,
  news,
  payNowStep,
  selectedPayOption,
  onOptionSelected,
  customAmount,
  setCustomAmount,
  amountToPay,
}: DrawerBodyProps) {
  const customerCurrency = useSelector(customerCurrencySelector);
  const currency = transaction?.currency ?? customerCurrency;

  if (payNowStep === PayNowStep.MAKING_CUSTOM_PAYMENT && transaction) {
    return <CustomPaymentEntry amount={customAmount} onChange={setCustomAmount} transaction={transaction} />;
  }
  const heading = { type: 'BodyBold', center: true, role: 'heading' } as const;
  if (payNowStep === PayNowStep.PROVIDE_CVV) {
    return (
      <NextStep>
        <FormattedMessage {...messages.confirmCard} {...heading} testID="pay-now-drawer-title-confirm-card" />
        <FormattedMessage
          {...messages.makeAPaymentOf}
          values={{ amount: formatCurrency(currency, amountToPay) }}
          type="Title3"
          center
        />
        <VGSCVCInputBox />
      </NextStep>
    );
  }
  return (
    <NextStep news={news}>
      <FormattedMessage {...messages.title} {...heading} testID="pay-now-drawer-title-make-payment" />
      <PayOptions
        options={options}
        currency={currency}
        selectedPayOption={selectedPayOption}
        onOptionSelected={onOptionSelected}
        testID={transaction ? 'pay-now-single-container' : 'pay-now-multiple-container'}
      />
    </NextStep>
  );
}
