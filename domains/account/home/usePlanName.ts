import type { MessageDescriptor } from 'react-intl';
import { useSelector } from 'react-redux';
import { CountryCode } from '@/shared/domain/country';
import { upperCaseEveryFirstChar } from '@/shared/domain/text';
import { useCountry } from '@/state/app/useCountry';
import { customerPlanProductSelector } from '@/state/customer/selectors';
import { settingsMessages as messages } from './messages';

/** Plans whose names differ from their codes, by the code's second part: `varbo-x-standard` is Varbo Bedrock. */
const NAMES: Record<string, MessageDescriptor> = {
  x: messages.varboBedrock,
  summit: messages.varboKeystone,
};

/** The name of the customer's plan. In the US, plans have no names. */
export function usePlanName(): string | MessageDescriptor | undefined {
  const { countryCode } = useCountry();
  const code = useSelector(customerPlanProductSelector)?.code;
  if (!code || countryCode === CountryCode.US) return;
  const [brand = '', line = ''] = code.split('-');
  return NAMES[line] ?? upperCaseEveryFirstChar(`${brand} ${line}`).trim();
}
