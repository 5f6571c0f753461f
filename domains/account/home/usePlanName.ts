import type { MessageDescriptor } from 'react-intl';
import { useSelector } from 'react-redux';
import { CountryCode } from '@/shared/domain/country';
import { upperCaseEveryFirstChar } from '@/shared/domain/text';
import { useCountry } from '@/state/app/useCountry';
import { customerPlanProductSelector } from '@/state/customer/selectors';
import { settingsMessages as messages } from './messages';

/** The plans whose codes don't say what they are called. */
const NAMES: Record<string, MessageDescriptor> = {
  x: messages.varboBedrock,
  summit: messages.varboKeystone,
};

/** What the customer's plan is called. The US has no names for them. */
export function usePlanName(): string | MessageDescriptor | undefined {
  const { countryCode } = useCountry();
  const code = useSelector(customerPlanProductSelector)?.code;
  if (!code || countryCode === CountryCode.US) return;
  const [brand = '', line = ''] = code.split('-');
  return NAMES[line] ?? upperCaseEveryFirstChar(`${brand} ${line}`).trim();
}
