import { AccessibilityInfo, type HostInstance, Platform } from 'react-native';

/** In milliseconds. Until a new sheet has slid up, it is below the screen, where the screen reader can't read it. */
const ARRIVAL = 400;
/** In milliseconds. A move of the screen reader cuts off what it is saying, so texts wait until the move is over. */
const AFTER_MOVE = 700;

const waiting = new Set<string>();
let lastMove: ReturnType<typeof setTimeout> | undefined;

/**
 * Has the phone's screen reader say a text: unlike browsers, phones don't read out by themselves what has the role of
 * an alert. A text that several fields say at once is said once.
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
 * Moves the screen reader to what is new on the screen; in browsers, the keyboard's focus. Of several moves at once,
 * only the last one counts. On phones, returns a function that cancels the move.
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
    // Android's reader skips a view that only lays out others. So it is also sent to the first text inside that view.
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
