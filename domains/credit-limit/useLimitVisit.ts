import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useRequestState } from '@/shared/store/useRequestState';
import { fetchLimitBuilderInfo } from '@/state/customer/actions';
import { setViewed } from '@/state/viewed/actions';
import { getViewedSelector } from '@/state/viewed/selectors';
import { VIEWED_ITEM } from '@/state/viewed/types';
import { useToolTipDispatch } from '@/ui/overlays/tooltips/toolTipContexts';
import { Actions } from '@/ui/overlays/tooltips/toolTipState';

const hasBeenHereSelector = getViewedSelector(VIEWED_ITEM.CREDIT_LIMIT_SCREEN);

/** Fetches the limit at each visit to the screen. From the first visit on, nothing marks the screen as new. */
export function useLimitVisit() {
  const dispatch = useDispatch();
  const dispatchToToolTips = useToolTipDispatch();
  const hasBeenHere = useSelector(hasBeenHereSelector);
  const { error: hasFailed } = useRequestState(fetchLimitBuilderInfo.loadingKey);

  const load = () => dispatch(fetchLimitBuilderInfo.start());
  const begin = useEffectEvent(load);
  useEffect(() => {
    begin();
  }, []);

  useEffect(() => {
    if (!hasBeenHere) dispatch(setViewed(VIEWED_ITEM.CREDIT_LIMIT_SCREEN));
    dispatchToToolTips({ type: Actions.SET_OBSOLETE, payload: { label: 'credit-limit' } });
  }, [dispatch, dispatchToToolTips, hasBeenHere]);

  return { hasFailed, load };
}
