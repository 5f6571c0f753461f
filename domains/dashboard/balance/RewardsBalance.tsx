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

/** What the customer has earned. What has been earned since the last look rolls up before their eyes, once. */
export function RewardsBalance(heights: DigitHeights) {
  const { getState, dispatch } = useStore<RootState>();
  const openArticle = useArticles()(useEnv().INTERCOM_HOW_DO_REWARDS_WORK_ARTICLE_ID);
  const canPayNow = useSelector(varboNowAvailableSelector);
  const shown = useSelector(shownRewardsAmountSelector);
  const current = useSelector(currentRewardsAmountSelector);
  const isKnown = useSelector(customerPlanSelector) !== undefined;
  // Until the plan is there, nothing has been earned or lost.
  const amount = isKnown ? current : shown;

  // A new function would start the roll again.
  const noteShown = useCallback(() => {
    // It may come after a sign-out.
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
