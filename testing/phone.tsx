// The whole app on a new phone, with a local back end of its own. To be imported afresh for each journey.

// This import has to come first, since the app uses the phone as soon as it loads.
import './nativeSide';
import '@/index';
import { act, cleanup, render, screen, userEvent } from '@testing-library/react-native/pure';
import axios from 'axios';
import { AccessibilityInfo } from 'react-native';
import type { TestInstance } from 'test-renderer';
import { outsideClient } from '@/api/clients';
import { ProvidedApp } from '@/app/ProvidedApp';
import { setFlag } from '@/platform/flags';
import { told } from '@/platform/journal';
import { keyValueStore } from '@/platform/keyValueStore';
import { openPush } from '@/platform/pushNotifications';
import { createSandbox } from '@/sandbox/createSandbox';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import { answerWith } from './backEndAnswers';
import { answerNewViews, FRAME, isDrawn } from './nativeSide';
import { answerFromSandbox } from './sandboxAnswers';
import { answerVaultFromSandbox } from './vaultAnswers';

type Words = string | RegExp;

/** Words that stand in each tab, and in no other. */
export const TABS = {
  Purchases: /^Upcoming \(/,
  'My Account': 'Privacy settings',
  Help: /how can we help you/,
  Shop: 'Available credit limit',
};

/**
 * How long to wait for something to appear. Jest's clock counts these milliseconds, so a busy machine makes no
 * difference.
 */
const PATIENCE = 10_000;
/** A tap that comes sooner may be taken for the second half of a double tap. */
const BETWEEN_TAPS = 600;

export const backEnd = createSandbox({ now: () => new Date() });
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const consoleError = jest.spyOn(console, 'error').mockImplementation();

export async function start() {
  answerWith(answerFromSandbox(backEnd));
  answerVaultFromSandbox(backEnd);
  // The status page is asked through axios itself, which needs the answers as well.
  axios.defaults.adapter = outsideClient.defaults.adapter;
  // The check for bots is a web page, and tests run no web pages.
  await setFlag(BooleanFlag.ARKOSE_LOGIN, false);
  // Otherwise the welcome to the phone's wallet, or a hint, would cover the dashboard after the sign-in.
  await keyValueStore.setItems({
    'varbo.phoneWallets': '{"wallets":[]}',
    [StorageKey.SEEN_TOOL_TIPS]: '{"credit-limit":true}',
  });
  await render(<ProvidedApp />);
}

/**
 * Does what Android does when it recreates the app's activity: the store stays, and the old app unmounts after the new
 * one has mounted.
 */
export async function mountAgain() {
  const { unmount } = screen;
  await render(<ProvidedApp />);
  await unmount();
}

export async function switchOff() {
  await cleanup();
  jest.useRealTimers();
  jest.restoreAllMocks();
}

export const see = (words: Words) => find(words, () => screen.queryAllByText(words));

export async function tap(name: Words, role = 'button') {
  await user.press(await find(name, () => screen.queryAllByRole(role, { name, disabled: false })));
  await wait(BETWEEN_TAPS);
}

export async function fill(label: Words, text: string) {
  await user.paste(await find(label, () => screen.queryAllByLabelText(label)), text);
}

/** The customer taps a notification that leads to their purchases. */
export const tapNotification = () =>
  act(async () =>
    openPush({ notificationId: '1', additionalData: { action: { id: 'open-my-purchases-page' } } }),
  );

/** What a screen reader was told to say. */
export const said = () =>
  jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock.calls.map(([text]) => text);

/** The screens that analytics was told of, by the names that they have there. */
export const views = () =>
  told('analytics', 'track').flatMap(([event, properties]) =>
    event === 'screen_view' ? (properties as { screen: string }).screen : [],
  );

/** The tabs that can be seen, including any that are hidden from screen readers only. */
export const tabsOnScreen = () =>
  Object.entries(TABS)
    .filter(([, words]) => screen.queryAllByText(words, { includeHiddenElements: true }).some(isDrawn))
    .map(([name]) => name);

/** Lets time pass, and fails if anything has gone wrong by then. */
export async function wait(time: number) {
  for (let waited = 0; waited < time; waited += FRAME) {
    await act(() => answerNewViews(screen.container));
    await act(() => jest.advanceTimersByTimeAsync(FRAME));
  }
  // Some errors are only in the console, others only in the log. One that a boundary has caught is in both.
  const logged = ['warn', 'error'].flatMap((level) => told('remoteLogging', level)).map(([text]) => text);
  const errors = [...consoleError.mock.calls.flat(), ...logged];
  if (errors.length > 0) {
    const cause = errors.find((each) => each instanceof Error);
    throw new Error(`The app has failed: ${errors.filter((each) => typeof each === 'string').join('\n')}`, {
      cause,
    });
  }
  const tabs = tabsOnScreen();
  if (tabs.length > 1) throw new Error(`More than one tab is on the screen: ${tabs.join(', ')}`);
}

/** Waits for something to appear. While the splash covers the screen, nothing is found. */
async function find(words: Words, query: () => TestInstance[]) {
  const isCovered = () => screen.queryByTestId('splash', { includeHiddenElements: true }) !== null;
  for (let waited = 0; waited < PATIENCE; waited += FRAME) {
    await wait(FRAME);
    const found = !isCovered() && query().find(isDrawn);
    if (found) return found;
  }
  const texts = screen
    .queryAllByText(/./)
    .filter(isDrawn)
    .flatMap(({ children }) => children.filter((child) => typeof child === 'string'));
  const shown = isCovered() ? 'the splash' : texts.join(' | ');
  throw new Error(`Waited in vain for "${words}". The screen shows ${shown}`);
}
