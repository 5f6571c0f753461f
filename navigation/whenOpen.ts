import { call, delay, select } from 'typed-redux-saga';
import { untilSignOut } from '@/session/untilSignOut';
import { isOpenFor, SCENE_CHECK_INTERVAL } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { authActiveRouterSelector } from '@/state/auth/selectors';
import { ActiveRouter } from '@/state/auth/types';

type Step = () => unknown;

/**
 * Links and notifications come at any time. While the app starts or is locked they are kept: the session hands them
 * out again once the customer is in. Otherwise they open as soon as the screens are there and no passcode has to be
 * chosen, unless the customer signs out first.
 */
export function* whenOpen({ keep, open }: { keep: Step; open: Step }) {
  const router = yield* select(authActiveRouterSelector);
  if (!router || router === ActiveRouter.AWAITING_REAUTH) {
    yield* call(keep);
    return;
  }
  const home = router === ActiveRouter.APP ? RouteNames.TAB_STACK : RouteNames.ONBOARDING_STACK;
  yield* untilSignOut(function* () {
    while (!isOpenFor(home)) yield* delay(SCENE_CHECK_INTERVAL);
    yield* call(open);
  });
}
