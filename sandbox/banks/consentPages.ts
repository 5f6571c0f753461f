import { html } from '../http/answers.ts';
import type { Routes } from '../http/routes.ts';
import { page, paragraphs } from '../pages/page.ts';
import { escapeText } from '../pictures/svg.ts';
import { INSTITUTIONS } from './institutions.ts';

/** The app's own scheme: a link that begins with it opens the installed app. */
export const APP = 'com.payvarbo.app://';

export const uuidOf = (customerId: number): string => `user-${customerId}`;

/** The bank's pages, which ask the customer to share an account with Varbo. */
export const consentRoutes: Routes = {
  'GET /bank/consents/{token}': ({ state, params }) => {
    const consent = state.consents.find(({ token }) => token === params.token);
    if (!consent) return html(page('This request is over', paragraphs('Go back to the app.'), 'Your bank'));
    const { token, customerId, institutionId, returnTo } = consent;
    const refused = `yapily?user-uuid=${uuidOf(customerId)}&institution=${institutionId}`;
    const link = (label: string, look: string, path: string) =>
      `<a class="${look}" href="${escapeText(returnTo + path)}" data-path="${escapeText(path)}">${label}</a>`;
    return html(
      page(
        'Share your account with Varbo?',
        `${paragraphs('Varbo asks to see your balance and your payments for 90 days. It cannot move money.')}
        <div class="actions">
          ${link('Allow', 'button', `${refused}&consent=${token}`)}
          ${link('Do not allow', 'button quiet', refused)}
        </div>
        <script>${RETURN}</script>`,
        INSTITUTIONS[institutionId],
      ),
    );
  },
};

/**
 * In a browser the app has opened this page in a new tab: the page sends the link to the app, which closes that tab. On
 * a phone, or if the app's own tab has been closed, the link itself opens the app.
 */
const RETURN = `
  for (const link of document.querySelectorAll('[data-path]')) link.onclick = (event) => {
    if (!opener || opener.closed) return;
    event.preventDefault();
    opener.postMessage('${APP}' + link.dataset.path, link.href);
    setTimeout(() => location.assign(link.href), 3000);
  };`;
