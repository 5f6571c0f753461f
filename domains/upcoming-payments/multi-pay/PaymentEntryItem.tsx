import { format } from 'date-fns';
import { memo } from 'react';
import { useIntl } from 'react-intl';
import { useSelector } from 'react-redux';
import {
  AmountContainer,
  HeaderContainer,
  PaymentProgressRow,
  Row,
  Separator,
} from '@/domains/purchases/entry/entryBoxes';
import { type EntryPlace, PaymentEntryContainer } from '@/domains/purchases/entry/PaymentEntryContainer';
import { messages as purchaseMessages } from '@/domains/purchases/messages';
import { digitsPattern, isReadableDate, readDate } from '@/shared/domain/dates';
import { formatCurrency } from '@/shared/domain/money';
import type { DueInstalment } from '@/shared/domain/purchaseLists';
import { ordinalSuffixOf } from '@/shared/domain/text';
import { appSafeCountrySelector } from '@/state/app/selectors';
import { RadioButton } from '@/ui/controls/RadioButton';
import { Box } from '@/ui/layout/Box';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { upcomingMessages } from '../messages';
import { InstalmentsPaidProgress } from './InstalmentsPaidProgress';
import { listMessages as messages } from './messages';

interface PaymentEntryItemProps extends EntryPlace {
  upcomingItem: DueInstalment;
  currency: string;
  itemCheckedStatus: boolean;
  /** Called when the tick box is pressed. */
  onChange: (instalment: DueInstalment) => void;
  /** Called when the row is pressed beside the tick box. */
  onPress: (instalment: DueInstalment) => void;
}

/** One instalment. The customer can tick it, or open its purchase. */
export const PaymentEntryItem = memo(function PaymentEntryItem({
  upcomingItem,
  currency,
  itemCheckedStatus,
  onChange,
  onPress,
  ...place
}: PaymentEntryItemProps) {
  const { transactionId, scheduleNumber, scheduleAmount, missedPayment } = upcomingItem;
  const { formatMessage } = useIntl();
  const name = upcomingItem.displayName || formatMessage(purchaseMessages.varboAnywhere);
  const amount = formatCurrency(currency, scheduleAmount);
  const instalment = formatMessage(upcomingMessages.instalment, { number: ordinalSuffixOf(scheduleNumber) });
  return (
    <PaymentEntryContainer {...place} testID="transactions-container">
      <Box horizontal gap={20}>
        <RadioButton
          variant="square"
          checked={itemCheckedStatus}
          checkedColor="forestGreen"
          onChange={() => onChange(upcomingItem)}
          accessibilityLabel={[name, instalment, amount].join(', ')}
          containerStyle={TICK_BOX}
          testID={`transaction-checkbox-${transactionId}-${scheduleNumber}`}
        />
        <SelectableBox onPress={() => onPress(upcomingItem)} flex={1} p="s" margin={-8} borderRadius={8}>
          <Row>
            <HeaderContainer>
              <StyledText numberOfLines={1} testID="retailer-display-name">
                {name}
              </StyledText>
            </HeaderContainer>
            <AmountContainer>
              <StyledText numberOfLines={1}>{amount}</StyledText>
            </AmountContainer>
          </Row>
          {missedPayment && (
            <FormattedMessage
              {...upcomingMessages.overdueInstalments}
              type="Caption"
              color="errorRed"
              mt="xs"
            />
          )}
          <PurchaseLine {...upcomingItem} currency={currency} />
          <PaymentProgressRow>
            <InstalmentsPaidProgress
              currentInstalment={scheduleNumber - 1}
              settledInstalments={upcomingItem.settledInstalments}
            />
          </PaymentProgressRow>
        </SelectableBox>
      </Box>
      <Separator />
    </PaymentEntryContainer>
  );
});

const TICK_BOX = { alignSelf: 'center' } as const;

function PurchaseLine({
  originalPurchaseAmount,
  createdDate,
  currency,
}: Pick<DueInstalment, 'originalPurchaseAmount' | 'createdDate'> & { currency: string }) {
  const country = useSelector(appSafeCountrySelector);
  if (!isReadableDate(createdDate)) return null;
  return (
    <FormattedMessage
      {...messages.purchaseOn}
      values={{
        amount: formatCurrency(currency, originalPurchaseAmount),
        date: format(readDate(createdDate), digitsPattern(country)),
      }}
      type="Caption"
      color="darkGrey"
      mt="xs"
    />
  );
}
