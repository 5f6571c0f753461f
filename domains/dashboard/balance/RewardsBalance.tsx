import { useCallback } from 'react';
import { useSelector, useStore } from 'react-redux';
import { useEnv } from '@/state/app/environment';
import {
  currentRewardsAmountSelector,
  customerPlanSelector,
  varboNowAvailableSelector,
} from '@/state/customer/selectors';
import type { RootState } from '@/state/rootState';
import { setShownRewardsAmount } from '@/state/spend/unlock/actions';
import { shownRewardsAmountSelector } from '@/state/spend/unlock/selectors';
import { BalanceSection, type DigitHeights } from './BalanceSection';
import { balanceMessages as messages } from './messages';
import { useArticles } from './useArticles';

/** The customer's rewards. When they have grown, the amount counts up, once, from the one that was shown before. */
export function RewardsBalance(heights: DigitHeights) {
  const { getState, dispatch } = useStore<RootState>();
  const openArticle = useArticles()(useEnv().INTERCOM_HOW_DO_REWARDS_WORK_ARTICLE_ID);
  const canPayNow = useSelector(varboNowAvailableSelector);
  const shown = useSelector(shownRewardsAmountSelector);
  const current = useSelector(currentRewardsAmountSelector);
  const isKnown = useSelector(customerPlanSelector) !== undefined;
  // Until the plan is fetched, the card shows the amount that it showed last.
  const amount = isKnown ? current : shown;

  // Must stay the same function: a new one would start the animation again.
  const noteShown = useCallback(() => {
    // The animation may end after a sign-out: then nothing is noted for the next customer.
    if (currentRewardsAmountSelector(getState()) === current) dispatch(setShownRewardsAmount(current));
  }, [getState, dispatch, current]);

  if (amount === undefined || (!canPayNow && amount === 0)) return null;
  return (
    <BalanceSection
      {...heights}
      label={messages.rewardsBalance}
      name="rewards-balance"
      value={amount}
      initialValue={Math.min(shown ?? amount, amount)}
      animationDuration={800}
      onValueRendered={isKnown ? noteShown : undefined}
      onPress={openArticle}
      testID="rewards-section"
    />
  );
}
