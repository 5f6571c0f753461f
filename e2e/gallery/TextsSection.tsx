/*
 * Shows amounts and dates in several styles, without state.
 */
import { Box } from '@/ui/layout/Box';
import { FormattedCurrency } from '@/ui/text/FormattedCurrency';
import { StyledFormattedDate } from '@/ui/text/StyledFormattedDate';

/**
 * The amounts include one decimal digit, a negative value, hidden decimals and a whole number.
 * Both dates are noon UTC, so the day stays the same in time zones less than twelve hours away.
 */
export const TextsSection = () => (
  <Box gap={8}>
    <FormattedCurrency currency="GBP" amount={1234.5} decimalNumberType="Title3" />
    <FormattedCurrency currency="USD" amount={-12.99} type="Title2" color="red" colorMode="light" />
    <FormattedCurrency currency="EUR" amount={12.99} type="Title3" showDecimal={false} />
    <FormattedCurrency currency="GBP" amount={25} type="Title1Regular" decimalNumberType="Caption" />
    <StyledFormattedDate value="2026-03-05T12:00:00Z" />
    <StyledFormattedDate value="2026-03-05T12:00:00Z" year="numeric" type="Caption" color="darkGrey" />
  </Box>
);
