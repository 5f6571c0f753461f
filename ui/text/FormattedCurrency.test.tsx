import { screen } from '@testing-library/react-native';
import { render } from '@/testing/render';
import { FormattedCurrency } from './FormattedCurrency';

test.each([
  ['GBP', 1234.5, true, '£1,234.50'],
  ['GBP', 12.99, false, '£12'],
  ['USD', -12.99, true, '-$12.99'],
  ['GBP', undefined, true, ''],
])('in %s the amount %s, with `showDecimal` %s, reads "%s"', async (currency, amount, showDecimal, text) => {
  await render(
    <FormattedCurrency currency={currency} amount={amount} showDecimal={showDecimal} testID="amount" />,
  );
  expect(screen.getByTestId('amount')).toHaveTextContent(text);
});
