import { escapeText } from '../pictures/svg.ts';
import type { Conversation } from '../state.ts';
import { page, paragraphs } from './page.ts';

const STYLE = `
  main{display:flex;flex-direction:column;min-height:calc(100vh - 67px);padding:24px 16px 16px}
  ol{flex:1;display:flex;flex-direction:column;gap:8px;margin:0;padding:0;list-style:none}
  li{max-width:80%;margin:0;padding:10px 14px;border-radius:18px;background:#fff;white-space:pre-wrap;overflow-wrap:anywhere}
  li.customer{align-self:flex-end;background:#174a38;color:#fff}
  li.support{align-self:flex-start}
  form{grid-template-columns:1fr auto;margin:16px 0 0}
  input{min-width:0;border-radius:24px}
  output{grid-column:1/-1}`;

/** Sends the customer's messages, and looks for new ones from support every two seconds. */
const SCRIPT = `
  const form = document.querySelector('form');
  const output = document.querySelector('output');
  async function refresh() {
    if (document.hidden) return;
    const answer = await fetch(location.href);
    const fresh = new DOMParser().parseFromString(await answer.text(), 'text/html').querySelector('ol');
    const shown = document.querySelector('ol');
    if (!fresh || fresh.innerHTML === shown.innerHTML) return;
    shown.innerHTML = fresh.innerHTML;
    scrollTo(0, document.body.scrollHeight);
  }
  form.addEventListener('submit', async (event) => {
    event.preventDefault();
    const body = JSON.stringify({ text: form.text.value });
    const headers = { 'content-type': 'application/json' };
    const answer = await fetch(location.href, { method: 'POST', headers, body }).catch(() => ({ ok: false }));
    output.textContent = answer.ok ? '' : 'That was not sent. Please try again.';
    if (!answer.ok) return;
    form.reset();
    refresh();
  });
  setInterval(() => refresh().catch(() => {}), 2000);
  scrollTo(0, document.body.scrollHeight);`;

/** The window in which a customer writes with support. */
export const drawMessenger = ({ messages }: Conversation): string =>
  page(
    'Messages',
    `<style>${STYLE}</style>
    ${paragraphs('Write to us about anything. We answer here.')}
    <ol aria-live="polite">${messages.map(({ from, text }) => `<li class="${from}">${escapeText(text)}</li>`).join('')}</ol>
    <form>
      <input name="text" aria-label="Your message" placeholder="Your message" autocomplete="off" required>
      <button>Send</button>
      <output role="alert"></output>
    </form>
    <script>${SCRIPT}</script>`,
  );
