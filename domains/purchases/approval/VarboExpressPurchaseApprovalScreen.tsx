import type { ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { customerCurrencySelector } from '@/state/customer/selectors';
import { Button } from '@/ui/controls/Button';
import { TouchableIcon } from '@/ui/controls/TouchableIcon';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { FormattedCurrency } from '@/ui/text/FormattedCurrency';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { messages } from './messages';
import { useApproval } from './useApproval';

/** Where the customer says yes or no to a card purchase. */
export function VarboExpressPurchaseApprovalScreen() {
  const { secure3DActionId } = useRouteParams<'VarboExpressPurchaseApprovalScreen'>();
  // If another purchase arrives while the screen is open, its `key` makes the screen start afresh.
  return <Approval key={secure3DActionId} />;
}

function Approval() {
  const customerCurrency = useSelector(customerCurrencySelector);
  const {
    merchantName,
    transactionAmount,
    transactionCurrency = customerCurrency,
  } = useRouteParams<'VarboExpressPurchaseApprovalScreen'>();
  const { decide, canDecide, hasFailed, leave } = useApproval();
  return (
    <ScreenBox colorMode="light" expanded insetTopEnabled insetBottomEnabled>
      <ScrollableBox expanded>
        <FormattedMessage
          {...messages.title}
          type="Title2"
          role="heading"
          mt="xxl"
          mh="xl"
          maxFontSizeMultiplier={LARGEST_FONT}
          testID="title-message"
        />
        <Box horizontal centered mt="xl" mh="l">
          <LogoContainer size={64}>
            <Icon name="Anywhere" size={48} testID="3ds-approval-varbo-anywhere-icon" />
          </LogoContainer>
          <Box expanded mh="m">
            <StyledText
              type="HeadlineBold"
              maxFontSizeMultiplier={LARGEST_FONT}
              testID="purchase-approval-merchant-name"
            >
              {merchantName}
            </StyledText>
            <Amount>
              <FormattedMessage {...messages.purchaseAmount} type="Caption" testID="description-message" />
              <FormattedCurrency
                amount={transactionAmount}
                currency={transactionCurrency}
                type="Subheadline"
                testID="purchase-approval-transaction-amount"
              />
            </Amount>
          </Box>
        </Box>
      </ScrollableBox>
      {hasFailed && (
        <TouchableIcon
          iconName="Close"
          size={16}
          colorMode="light"
          accessibilityLabel="Close"
          onPress={leave}
          style={CORNER}
          testID="3ds-approval-close-icon"
        />
      )}
      {/* While a decision is sent, a loader covers the page: the buttons needn't turn pale beneath it. */}
      <Box mh="m" mt="m">
        <Button
          title={messages.approvePayment}
          settling={!canDecide}
          onPress={() => decide('approved')}
          mb="m"
          testID="3ds-approval-approve-button"
        />
        <Button
          variant="secondary"
          title={messages.cancelPayment}
          settling={!canDecide}
          onPress={() => decide('cancelled')}
          mb="xl"
          testID="3ds-approval-cancel-button"
        />
      </Box>
    </ScreenBox>
  );
}

/** How far the phone's text size enlarges the title and the shop's name. Beyond that they would hide the amount. */
const LARGEST_FONT = 1.5;

const CORNER: ViewStyle = { position: 'absolute', top: 24, right: 24 };

const LogoContainer = styled(Box)<{ size: number }>`
  width: ${({ size }) => size}px;
  height: ${({ size }) => size}px;
  align-items: center;
  justify-content: center;
  border: 5px solid ${({ theme }) => theme.colors.lightGrey};
  border-radius: ${({ size }) => size / 2}px;
`;

/** If the text is large, the amount wraps below its label. */
const Amount = styled(Box)`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  justify-content: space-between;
  column-gap: 8px;
  margin-top: ${({ theme }) => theme.spacing.px.m};
`;
