// Not from "redux-saga": that package only re-exports it, and a build that drops unused code loses the re-export.
import { eventChannel } from '@redux-saga/core';
import { call, put, select, take, takeEvery, takeLatest } from 'typed-redux-saga';
import { ddInfo } from '@/services/logging';
import { forgetLaunchLink } from '@/session/secureEntries';
import { forgetWaiting, navigate, navigationRef } from '@/shared/navigation/navigation';
import { latest } from '@/shared/store/operations';
import { safely } from '@/shared/store/safely';
import { appStartAuth, logOutRequest, setActiveRouter } from '@/state/auth/actions';
import { authTokenSelector } from '@/state/auth/selectors';
import { ActiveRouter } from '@/state/auth/types';
import { fetchRetailers } from '@/state/retailer/actions';
import { whenOpen } from '../whenOpen';
import { getLaunchLink, onLink } from './incomingLinks';
import { keepLink } from './keepLink';
import { type LinkTarget, targetOf } from './linkTargets';
import { pathOfLink } from './pathOfLink';

export function* watchLinkSagas() {
  yield* takeEvery(logOutRequest, forgetWaiting);
  const links = yield* call(() => eventChannel<string>(onLink));
  yield* takeLatest(links, safely(followLink));
  yield* latest(appStartAuth, followLaunchLink);
}

/** For a guest, opens the link that started the app. For a customer, the session opens it once they are in. */
function* followLaunchLink() {
  const { payload: firstRouter } = yield* take(setActiveRouter);
  const link = yield* call(getLaunchLink);
  if (link && firstRouter === ActiveRouter.GUEST) yield* followLink(link);
}

export function* followLink(link: string) {
  const path = pathOfLink(link) ?? '';
  const target = targetOf(path);
  if (target) yield* whenOpen({ keep: () => keepLink(path), open: () => open(target) });
  else ddInfo('DeepLinks: a link leads nowhere');
}

/** Opens the target of a link, unless its screen belongs to another scene. */
function* open({ screen, filters }: LinkTarget) {
  if (!navigationRef.getRootState()?.routeNames.includes(screen[0])) return;
  if (filters) yield* put(fetchRetailers.start(filters));
  navigate(...screen);
  // For somebody who is signed out the link is kept: the session follows it again once they are in.
  if (yield* select(authTokenSelector)) yield* forgetLaunchLink();
}
