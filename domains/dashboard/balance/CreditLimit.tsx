import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useEnv } from '@/state/app/environment';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { getViewedSelector } from '@/state/viewed/selectors';
import { VIEWED_ITEM } from '@/state/viewed/types';
import { useToolTipDispatch } from '@/ui/overlays/tooltips/toolTipContexts';
import { Actions } from '@/ui/overlays/tooltips/toolTipState';
import { BalanceSection, type DigitHeights } from './BalanceSection';
import { balanceMessages as messages } from './messages';
import { ToolTip } from './ToolTip';
import { useArticles } from './useArticles';

const HINT = 'credit-limit';

/** The credit that the customer can still use. A tap leads to how they can get more. */
export function CreditLimit({ amount, ...heights }: DigitHeights & { amount: number }) {
  const { navigate } = useNavigation();
  const dispatchToToolTips = useToolTipDispatch();
  const openArticle = useArticles()(useEnv().INTERCOM_HOW_TO_INCREASE_MY_CREDIT_LIMIT_ARTICLE_ID);
  const canBuildLimit = useLDFlag(BooleanFlag.LIMIT_BUILDER) === true;
  const isSeen = useSelector(getViewedSelector(VIEWED_ITEM.CREDIT_LIMIT_SCREEN));

  const open = () => {
    if (!canBuildLimit) {
      openArticle?.();
      return;
    }
    dispatchToToolTips({ type: Actions.REMOVE_TOOL_TIP, payload: { label: HINT } });
    navigate(RouteNames.CREDIT_LIMIT);
  };

  return (
    <ToolTip
      label={HINT}
      priority={1}
      textMessage={messages.creditLimitTooltip}
      arrowPadding="l"
      disable={!canBuildLimit}
    >
      <BalanceSection
        {...heights}
        label={messages.availableCredit}
        name="credit-limit"
        isNew={canBuildLimit && !isSeen}
        value={amount}
        initialValue={amount}
        animationDuration={0}
        onPress={open}
        testID="credit-limit-section"
      />
    </ToolTip>
  );
}
