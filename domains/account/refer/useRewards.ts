import { useSelector } from 'react-redux';
import { formatCurrencyAsWholeNumber } from '@/shared/domain/money';
import { useFetchMissing } from '@/shared/store/useFetchMissing';
import { fetchPromoInfo } from '@/state/app/actions';
import { appPromoInfoRefereeAmountSelector, appPromoInfoReferrerAmountSelector } from '@/state/app/selectors';
import { customerCurrencySelector } from '@/state/customer/selectors';

/** The rewards for the customer and for the friend. Missing until the back end has named them. */
export function useRewards() {
  const currency = useSelector(customerCurrencySelector);
  const referrerValue = useSelector(appPromoInfoReferrerAmountSelector);
  const refereeValue = useSelector(appPromoInfoRefereeAmountSelector);
  const isKnown = referrerValue !== undefined && refereeValue !== undefined;

  useFetchMissing(fetchPromoInfo, !isKnown);

  if (!isKnown) return;
  return {
    referrerValue,
    isSame: referrerValue === refereeValue,
    referrerReward: formatCurrencyAsWholeNumber(currency, referrerValue),
    refereeReward: formatCurrencyAsWholeNumber(currency, refereeValue),
  };
}

export type Rewards = NonNullable<ReturnType<typeof useRewards>>;
