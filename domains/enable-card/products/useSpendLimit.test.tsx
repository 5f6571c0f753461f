import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { CountryCode } from '@/shared/domain/country';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import { render } from '@/testing/render';
import { useSpendLimit } from './useSpendLimit';

const Limit = ({ payNow }: { payNow: boolean }) => <Text>{useSpendLimit({ payNow })}</Text>;

test.each<[string, boolean, CountryCode, Partial<CustomerSpend> | undefined]>([
  ['£1,234', false, CountryCode.GB, { currency: 'GBP', availableToSpend: 1234 }],
  ['£1,234.50', false, CountryCode.GB, { currency: 'GBP', availableToSpend: 1234.5 }],
  ['£0', false, CountryCode.GB, undefined],
  ['£2,000', true, CountryCode.GB, { currency: 'GBP', availableToSpend: 10 }],
  ['€2,000', true, CountryCode.IE, { currency: 'EUR' }],
  ['$1,000', true, CountryCode.US, { currency: 'USD' }],
])('the spend limit is %s (paid at once: %s, country %s)', async (text, payNow, country, customerSpend) => {
  const customer = { customerSpend: customerSpend as CustomerSpend };
  await render(<Limit payNow={payNow} />, { state: { app: { country }, customer } });
  expect(screen.getByText(text)).toBeVisible();
});
