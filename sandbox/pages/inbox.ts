import { APP } from '../banks/consentPages.ts';
import { escapeText } from '../pictures/svg.ts';
import type { Message } from '../state.ts';
import { page, paragraphs } from './page.ts';

const STYLE = `
  article{margin:0 0 16px;padding:16px;border-radius:16px;background:#fff}
  article p{margin:4px 0 16px}
  article .button{display:block}`;

/** In a browser the app shows this page in a frame. Links into the app are then sent to it instead of followed. */
const RETURN = `
  for (const link of document.querySelectorAll('a[href^="${APP}"]')) link.onclick = (event) => {
    if (parent === window) return;
    event.preventDefault();
    parent.postMessage(link.href, '*');
  };`;

/** The mails of one address, the newest first. */
export const drawInbox = (mails: Message[]): string =>
  page(
    'Inbox',
    `<style>${STYLE}</style>
    ${mails.length > 0 ? mails.map(drawMail).join('') : paragraphs('Nothing has come in yet.')}
    <script>${RETURN}</script>`,
    'Mail',
  );

function drawMail({ text, link = '' }: Message): string {
  const href = link.startsWith('/verify_email') ? APP + link.slice(1) : link;
  return `<article><strong>Varbo</strong><p>${escapeText(text)}</p>
    ${href && `<a class="button" href="${escapeText(href)}">Open link</a>`}</article>`;
}
