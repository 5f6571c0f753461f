import { useSelector } from 'react-redux';
import { CountryCode } from '@/shared/domain/country';
import { formatCurrencyAsWholeNumber } from '@/shared/domain/money';
import { useCountry } from '@/state/app/useCountry';
import { customerAvailableToSpendSelector, customerCurrencySelector } from '@/state/customer/selectors';

/** The largest purchase that can be paid at once. It is the same for all customers of a country. */
const PAY_NOW_LIMIT = { [CountryCode.GB]: 2000, [CountryCode.US]: 1000, fallback: 2000 };

/** Returns how much a purchase may cost, as a text such as "£2,000". */
export function useSpendLimit({ payNow }: { payNow: boolean }) {
  const { select } = useCountry();
  const currency = useSelector(customerCurrencySelector);
  const availableToSpend = useSelector(customerAvailableToSpendSelector) ?? 0;
  return formatCurrencyAsWholeNumber(currency, payNow ? select(PAY_NOW_LIMIT) : availableToSpend);
}
