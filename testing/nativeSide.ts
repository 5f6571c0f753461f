// Stands in for the phone in tests that run the whole app. The phone is British and has no biometrics.

// These two are loaded before the clock is replaced below, since they change it as they load.
import '@testing-library/react-native/pure';
import 'react-native-reanimated';
import { processColor, StyleSheet } from 'react-native';
import type { TestInstance } from 'test-renderer';

jest.mock('@/platform/keyStore');
jest.mock('@/platform/documents');
jest.mock('expo-localization', () => ({
  getLocales: () => [{ regionCode: 'GB' }],
  getCalendars: () => [{ timeZone: 'Europe/London' }],
}));
jest.mock('expo-local-authentication', () => ({
  hasHardwareAsync: async () => false,
  supportedAuthenticationTypesAsync: async () => [],
}));
jest.mock('expo-tracking-transparency', () => ({
  getAdvertisingIdAsync: async () => null,
  getTrackingPermissionsAsync: async () => ({ granted: false, canAskAgain: false }),
}));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
// On Android a press sends these commands, for the ripple under the finger.
jest.mock('react-native/Libraries/Components/View/ViewNativeComponent', () => ({
  __esModule: true,
  default: 'View',
  Commands: { hotspotUpdate() {}, setPressed() {} },
}));

/** How long a frame lasts, in milliseconds. Working out sixty frames a second would take most of a test's time. */
export const FRAME = 100;

jest.useFakeTimers({ now: new Date('2027-05-12T09:30:00Z') });
Object.assign(globalThis, {
  requestAnimationFrame: (draw: (time: number) => void) => setTimeout(() => draw(performance.now()), FRAME),
  cancelAnimationFrame: clearTimeout,
  requestIdleCallback: (run: () => void) => setTimeout(run),
  cancelIdleCallback: clearTimeout,
});

/** The size that every view reports. Tests lay nothing out, but much of the app is drawn only once it has a size. */
const LAYOUT = { x: 0, y: 0, width: 390, height: 844 };
const BROWSER_INFO = JSON.stringify({
  status: 200,
  process: 'browserInfo',
  browserInfo: { Language: 'en-GB' },
});
const known = new WeakSet<TestInstance>();

/**
 * Does for new views what a phone does: reports their size, loads their pictures, and runs the page that describes the
 * browser to banks.
 */
export function answerNewViews(root: TestInstance) {
  for (const view of root.queryAll((each) => !known.has(each))) {
    known.add(view);
    const { onLayout, onLoad, onMessage, source, style } = view.props;
    if (processColor(StyleSheet.flatten(style)?.color) === 0)
      throw new Error(`Android would draw "${view.children.join('')}" black: its colour is 0`);
    onLayout?.({ nativeEvent: { layout: LAYOUT }, persist() {} });
    if (view.type === 'Image') onLoad?.({ nativeEvent: { source: LAYOUT } });
    if (source?.html?.includes('browserInfo')) onMessage({ nativeEvent: { data: BROWSER_INFO } });
  }
}

const CONTAINERS = ['RNSScreenContainer', 'RNSScreenNavigationContainer'];

/** Whether a view can be seen. An inactive native screen is hidden only if its direct parent is a screen container. */
export function isDrawn({ type, props, parent }: TestInstance): boolean {
  if (!parent) return true;
  const isHidden = type === 'RNSScreen' && props.activityState === 0 && CONTAINERS.includes(parent.type);
  return !isHidden && isDrawn(parent);
}
