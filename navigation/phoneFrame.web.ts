import { colors } from '@/shared/theme/colors';

/**
 * In a wide window, the page's body looks like a phone in the middle. Everything that the app draws stays inside, even
 * what is fixed to the window: dialogs, sheets and toasts.
 */
const FRAME = `
/* As on a phone, scroll bars take no room. */
* { scrollbar-width: none; }
/* Safari would scroll to a field that takes the focus while its screen still comes in. */
#root { overflow: clip; }
/* Browsers colour what they have filled in, but not the whole field. */
input:autofill { background-clip: text; }
@media (min-width: 600px) {
  html {
    display: flex;
    align-items: center;
    justify-content: center;
    overflow: hidden;
    background: ${colors.lightGrey};
  }
  html body {
    position: relative;
    width: 402px;
    height: min(874px, 100% - 48px);
    margin: 0;
    transform: translateZ(0);
    border-radius: 40px;
    background: ${colors.white};
    box-shadow: 0 0 0 1px rgb(0 0 0 / 4%), 0 24px 64px rgb(0 0 0 / 10%);
  }
}`;

export function framePhone() {
  const style = document.createElement('style');
  style.textContent = FRAME;
  document.head.append(style);

  // Screens that measure the window get the size of the phone.
  const { visualViewport } = window;
  const measure = (side: 'width' | 'height', ofBody: number) =>
    Math.min(Reflect.get(VisualViewport.prototype, side, visualViewport), ofBody);
  Object.defineProperties(visualViewport, {
    width: { get: () => measure('width', document.body.clientWidth) },
    height: { get: () => measure('height', document.body.clientHeight) },
  });
}
