import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { formatCurrency, getCurrencySymbol } from '@/shared/domain/money';
import {
  customerCurrencySelector,
  customerLimitBuilderHasReachedMaxLimitSelector,
  customerLimitBuilderLimitsSelector,
} from '@/state/customer/selectors';
import { LoadingPlaceholder } from '@/ui/feedback/LoadingPlaceholder';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { Typography } from '@/ui/text/Typography';
import { LimitChange } from './LimitChange';
import { messages } from './messages';

/** The customer's current limit, and the highest that it can reach. */
export function LimitFigures() {
  const currency = useSelector(customerCurrencySelector);
  const limits = useSelector(customerLimitBuilderLimitsSelector);
  const hasReachedMax = useSelector(customerLimitBuilderHasReachedMaxLimitSelector);
  if (!limits) return <FiguresPlaceholder />;

  const { current, max, delta = 0 } = limits;
  const [maximumLimit] = formatCurrency(currency, max).split('.');
  return (
    <Box centered mt="l" ph="m">
      <FormattedMessage {...messages.currentLimit} center />
      <StyledText type="XLargeTitle" center maxFontSizeMultiplier={1.4} testID="current-limit">
        <CurrencyText>{getCurrencySymbol(currency)}</CurrencyText>
        {current}
      </StyledText>
      <FormattedMessage {...messages.ofMaximumLimit} values={{ maximumLimit }} color="darkGrey" center />
      {hasReachedMax && (
        <Box horizontal centered gap={4} mt="s">
          <Icon name="CheckMarkCircle" size={16} color="green" colorMode="light" testID="check-mark" />
          <FormattedMessage {...messages.maxLimitReached} color="green" colorMode="light" />
        </Box>
      )}
      {delta !== 0 && <LimitChange delta={delta} currency={currency} />}
    </Box>
  );
}

const FiguresPlaceholder = () => (
  <Box centered mt="l" testID="credit-limit-placeholder">
    <LoadingPlaceholder width={96} height={18} borderRadius={4} m="xxs" />
    <LoadingPlaceholder width={150} height={48} borderRadius={8} m="s" />
    <LoadingPlaceholder width={190} height={18} borderRadius={4} m="xxs" />
  </Box>
);

const CurrencyText = styled(StyledText).attrs({ type: 'LargeTitle' })`
  line-height: ${Typography.XLargeTitle['line-height']};
`;
