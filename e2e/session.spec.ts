import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { seeScreen } from './seeScreen';
import { AMELIA, enterCode, logIn, openSignIn, signInAs } from './signIn';

const seeApp = (page: Page) => expect(page.getByRole('tab', { name: 'My Account' })).toBeVisible();
const seeWelcome = (page: Page) => expect(page.getByText('Two ways to pay with Varbo.')).toBeVisible();

/** Makes a field look as if the browser had filled it in. */
async function markAsFilled(page: Page, selector: string) {
  const session = await page.context().newCDPSession(page);
  await session.send('DOM.enable');
  await session.send('CSS.enable');
  const { root } = await session.send('DOM.getDocument');
  const { nodeId } = await session.send('DOM.querySelector', { nodeId: root.nodeId, selector });
  await session.send('CSS.forcePseudoState', { nodeId, forcedPseudoClasses: ['autofill'] });
}

/**
 * Runs in the page until the app asks for the code. Scrolls to whatever takes the focus, as Safari does even while a
 * screen is still sliding in. Gives how far that has moved the app sideways.
 */
function scrollToFocused() {
  let furthest = 0;
  return new Promise<number>((resolve) => {
    document.addEventListener('focusin', ({ target }) => {
      if (!(target instanceof HTMLElement)) return;
      target.scrollIntoView();
      furthest = Math.max(furthest, scrollX);
      if (target.ariaLabel === 'Digit 1 of 6') resolve(furthest);
    });
  });
}

test.describe('a customer', () => {
  test.use({ locale: 'en-GB' });

  test('signs in undisturbed by autofill and by the way Safari scrolls', async ({ page }) => {
    await openSignIn(page);
    const field = page.getByRole('textbox', { name: 'Email' });
    const look = await field.screenshot();
    await markAsFilled(page, 'input[type=email]');
    await expect(field).toHaveCSS('background-color', 'rgb(232, 240, 254)');
    expect(await field.screenshot()).toEqual(look);

    const movedBy = page.evaluate(scrollToFocused);
    await logIn(page, AMELIA);
    expect(await movedBy).toBe(0);
  });

  test('stays signed in while somebody else signs in in another tab', async ({ page, context, backEnd }) => {
    const other = await context.newPage();
    await openSignIn(other);
    await signInAs(page, 'ella');
    await seeApp(page);
    await logIn(other, 'chloe@varbo.example');
    await enterCode(other);
    await seeApp(other);

    await backEnd.tell('faults', { call: 'GET /customer-api/v2/spend', expireTokens: true, times: 1 });
    const renewal = page.waitForRequest('**/renew-accesstoken');
    await page.getByRole('tab', { name: 'Purchases' }).click();
    await page.getByRole('tab', { name: 'Shop' }).click();
    expect((await renewal).postDataJSON()).toMatchObject({ emailId: 'ella@varbo.example' });
    await expect(page.getByText('£420.01')).toBeVisible();
  });

  test('signs out and leaves the device to somebody else', async ({ page }) => {
    await openSignIn(page);
    await expectAccessible(page);
    await logIn(page, AMELIA);
    await expect(page.getByText('For a little extra security')).toBeVisible();
    await expectAccessible(page);
    await enterCode(page);
    await page.getByRole('tab', { name: 'My Account' }).click();
    await expectAccessible(page);
    await page.getByRole('button', { name: 'Log out' }).click();
    await seeWelcome(page);
    await expect(async () => {
      expect(await page.evaluate('JSON.stringify(localStorage)')).not.toMatch(/amelia@|Hart|V00001001/);
    }).toPass();
    await page.reload();
    await seeWelcome(page);

    await page.getByRole('button', { name: 'Sign In' }).click();
    await logIn(page, 'ben@varbo.example');
    await enterCode(page);
    await seeApp(page);
  });

  test('is not signed in before signing the agreement, even after a restart', async ({ page }) => {
    await openSignIn(page);
    await logIn(page, 'sign@varbo.example');
    await seeScreen(page, 'CreditSuccess');
    await page.reload();
    await seeWelcome(page);
  });

  test('chooses a new password when the old one is forgotten', async ({ page, request }) => {
    await openSignIn(page);
    await page.getByText('Forgot your password?').click();
    await expect(page.getByText("Not to worry, let's get you a new one")).toBeVisible();
    await expectAccessible(page);
    await page.getByRole('textbox', { name: 'Email' }).fill(AMELIA);
    await page.getByRole('button', { name: 'Send Link' }).click();
    await expect(page.getByText("We've just sent you an email to reset your password.")).toBeVisible();

    const [{ link }] = await (await request.get('/sandbox/messages')).json();
    await request.post(link, { data: { password: 'Brand-new-1' } });
    await logIn(page, AMELIA, 'Brand-new-1');
    await enterCode(page);
    await seeApp(page);
  });
});
