import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { formatCurrency } from '@/shared/domain/money';
import { customerCurrencySelector } from '@/state/customer/selectors';
import { focusRing } from '@/ui/controls/focusRing';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { messages } from './messages';
import { PRODUCT_LINE_REPRESENTATIVE_VALUES, type VarboProductLineCode } from './productLines';

interface RepresentativeExampleProps {
  line: VarboProductLineCode;
  onFocus: () => void;
}

/** What credit costs. It ends the page: once the keyboard's focus gets here, the whole page counts as read. */
export function RepresentativeExample({ line, onFocus }: RepresentativeExampleProps) {
  const currency = useSelector(customerCurrencySelector);
  const { APR, TRANSACTION_TOTAL, TRANSACTION_FEE } = PRODUCT_LINE_REPRESENTATIVE_VALUES[line];
  const description = (
    <FormattedMessage
      {...messages.APRDescription}
      type="Caption"
      values={{
        transactionTotal: formatCurrency(currency, TRANSACTION_TOTAL),
        transactionFee: formatCurrency(currency, TRANSACTION_FEE),
      }}
    />
  );
  return (
    <View accessible focusable tabIndex={0} onFocus={onFocus} style={[focusRing, BELOW_FEATURES]}>
      <FormattedMessage {...messages.APRTitle} type="CaptionBold" values={{ value: APR, description }} />
    </View>
  );
}

const BELOW_FEATURES = { marginTop: 56 };
