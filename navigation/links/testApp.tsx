import { NavigationIndependentTree } from '@react-navigation/native';
import type { UnknownAction } from '@reduxjs/toolkit';
import { act, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { put, takeEvery } from 'typed-redux-saga';
import { BooleanFlag } from '@/app/services/flags/flagKeys';
import { openPush } from '@/platform/pushNotifications';
import { watchAuthSagas } from '@/session/authSagas';
import { answerAsUsual, storeSession } from '@/session/testSession';
import { navigationRef } from '@/shared/domain/navigation';
import { checkPasscode, completeAuthDetails } from '@/state/auth/actions';
import { fetchCustomerPlan } from '@/state/customer/actions';
import { fetchFeatureFlags, fetchFeatureFlagsIdentify } from '@/state/flags/actions';
import { setArkoseToken } from '@/state/signUp/actions';
import { render } from '@/testing/render';
import { watchNotificationActionSagas } from '../notifications/notificationActionSagas';
import { useDeepLinkNotification } from '../notifications/useDeepLinkNotification';
import { useOneSignalInitialization } from '../notifications/useOneSignalInitialization';
import { RootRouter } from '../RootRouter';
import { useDeepLinkEnv } from './useDeepLinkEnv';

/**
 * The app's frame with its real session, for tests of what comes from outside. They mock '../lazyScreen' and
 * '@/platform/keyStore'.
 */

const PASSCODE = '0123';

/** The path of a link, or what a notification asks for. */
export type Arrival = string | { id: string; params?: object };

const toLink = (path: string) => `com.payvarbo.app://${path}`;

type Follower = (event: { url: string }) => void;

const followers = new Set<Follower>();

/** The device's link service hands the app's links to the app. */
beforeEach(() => {
  followers.clear();
  const listen = (_: 'url', follower: Follower) => {
    followers.add(follower);
    return { remove: () => followers.delete(follower) };
  };
  jest.spyOn(Linking, 'addEventListener').mockImplementation(listen as never);
  jest.spyOn(Linking, 'openURL').mockImplementation(async (url) => {
    for (const follow of followers) follow({ url });
  });
});

/** Somebody has signed in on this device before, and chosen a passcode. */
export const signedInBefore = () => storeSession({ '826_anna1example.comPASSCODE': PASSCODE });

function Frame() {
  useOneSignalInitialization();
  useDeepLinkEnv();
  useDeepLinkNotification();
  return <RootRouter />;
}

/** What the rest of the app would answer. */
function* theOthers() {
  yield* takeEvery(completeAuthDetails.success, function* () {
    yield* put(fetchFeatureFlagsIdentify.success());
  });
  yield* takeEvery(fetchCustomerPlan.start, function* () {
    yield* put(fetchCustomerPlan.success({ idvRequired: true }));
  });
  const flags = { [BooleanFlag.PASSCODE]: true, [BooleanFlag.ONBOARDING_OPTIMISATION]: true };
  yield* put(fetchFeatureFlags.success(flags));
}

export async function startApp(launchLink?: string) {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(launchLink ? toLink(launchLink) : null);
  const app = await render(
    <NavigationIndependentTree>
      <Frame />
    </NavigationIndependentTree>,
    {
      sagas: [watchAuthSagas, watchNotificationActionSagas, theOthers],
      answers: { 'other calls': answerAsUsual },
    },
  );
  const count = (isCounted: (type: string) => boolean) =>
    app.actions.filter(({ type }) => isCounted(type)).length;
  /** Ends when the session is there, and has handed on what it kept. */
  const enter = async (action: UnknownAction) => {
    const countEntries = () => count((type) => type === setArkoseToken.type);
    const entries = countEntries();
    await act(async () => app.dispatch(action));
    await waitFor(() => expect(countEntries()).toBe(entries + 1));
    await settle();
  };
  return {
    ...app,
    enter,
    unlock: () => enter(checkPasscode.start({ passcodeAttempt: PASSCODE, attemptNumber: 1 })),
    /** Whatever is asked of the back end begins with an action of this kind. */
    countRequests: () => count((type) => type.endsWith('_API_REQUEST')),
  };
}

/** For what must not happen: it would have by then. */
export const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 60)));

export const arrive = (arrival: Arrival) =>
  act(async () => {
    if (typeof arrival === 'string') await Linking.openURL(toLink(arrival));
    else openPush({ notificationId: '1', additionalData: { action: arrival } });
  });

/** Ends when these screens are open, from the root to the one in front, and that one has the parameters. */
export const see = (screens: string, params: object = {}) =>
  waitFor(() => {
    const shown = navigationRef.getCurrentRoute()?.params ?? {};
    expect([openScreens(), shown]).toEqual([screens, expect.objectContaining(params)]);
  });

function openScreens() {
  const names: string[] = [];
  let state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  while (state) {
    const route = state.routes[state.index];
    names.push(route?.name ?? '');
    state = route?.state as typeof state;
  }
  return names.join(' › ');
}
