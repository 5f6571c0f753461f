import { AccessibilityInfo, type HostInstance, Platform } from 'react-native';

// In milliseconds.
/** A sheet that has begun to slide is up by then: what is still below the screen can't be read. */
const ARRIVAL = 400;
/** A move of the reader cuts off all that was said before. */
const AFTER_MOVE = 700;

const waiting = new Set<string>();
let lastMove: ReturnType<typeof setTimeout> | undefined;

/**
 * Has the phone's screen reader say a text: neither phone knows alerts, and browsers go by roles. What several fields say
 * at once is said once.
 */
export function announce(text: string) {
  if (Platform.OS === 'web' || waiting.has(text)) return;
  const { announceForAccessibilityWithOptions: say } = AccessibilityInfo;
  waiting.add(text);
  setTimeout(() => {
    waiting.delete(text);
    say(text, { queue: true });
  }, AFTER_MOVE);
}

/**
 * Brings the screen reader to what is new on the screen, in browsers by the keyboard's focus. Of several moves at once the
 * last one counts. Gives what calls it off.
 */
export function readFrom(area: HostInstance | null, options?: FocusOptions) {
  if (Platform.OS === 'web') {
    (area as HTMLElement | null)?.focus(options);
    return;
  }
  const { sendAccessibilityEvent: send } = AccessibilityInfo;
  clearTimeout(lastMove);
  const move = setTimeout(() => {
    if (!area) return;
    // Sent to a view that only lays out, Android's reader stays where it is, unless that has gone.
    const text = Platform.OS === 'android' && firstText(area);
    if (text) send(text, 'focus');
    send(area, 'focus');
  }, ARRIVAL);
  lastMove = move;
  return () => clearTimeout(move);
}

function firstText(element: HostInstance): HostInstance | undefined {
  if (element.tagName === 'RN:Paragraph') return element;
  for (let child = element.firstElementChild; child; child = child.nextElementSibling) {
    const text = firstText(child as HostInstance);
    if (text) return text;
  }
}
