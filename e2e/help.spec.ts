import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { expectNoScrollBars } from './expectNoScrollBars';
import { seeScreen } from './seeScreen';
import { PASSCODE, setPasscode, signIn, signInAs } from './signIn';

test.use({ locale: 'en-GB' });

const openHelp = (page: Page) => page.getByRole('tab', { name: 'Help' }).click();
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const helpCentre = (page: Page) => page.frameLocator('iframe[title="Help centre"]');
const messenger = (page: Page) => page.frameLocator('iframe[title="Messages"]');

/** In a wide window the app looks like a phone in the middle. Fails unless this dialog covers exactly that phone. */
async function expectOnPhone(page: Page, name: string) {
  const phone = page.viewportSize() ?? { width: 0, height: 0 };
  await page.setViewportSize({ width: 1000, height: 640 });
  const { x, y, width, height } = (await page.locator('body').boundingBox()) ?? {};
  expect(await page.getByRole('dialog', { name }).boundingBox()).toEqual({ x, y, width, height });
  expect(width).toBeLessThan(1000);
  await page.setViewportSize(phone);
}

/** The ways to close a reminder without doing what it asks for. */
const waysOut = [
  (page: Page) => press(page, 'Close'),
  (page: Page) => page.keyboard.press('Escape'),
  // The drawer ignores taps until it has come to rest, since they may be the second half of a double tap.
  (page: Page) =>
    expect(async () => {
      await page.mouse.click(200, 40);
      await expect(page.getByRole('dialog')).toHaveCount(0, { timeout: 2000 });
    }).toPass(),
  async (page: Page) => {
    const { x, y } = (await page.getByRole('dialog').getByRole('heading').boundingBox()) ?? { x: 0, y: 0 };
    await page.mouse.move(x + 100, y);
    await page.mouse.down();
    await page.mouse.move(x + 100, y + 400, { steps: 10 });
    await page.mouse.up();
  },
];

for (const { name, reminder, button, leadsTo } of [
  {
    name: 'ben',
    reminder: /have you completed ID verification/,
    button: 'Complete verification',
    leadsTo: 'OnfidoWelcomePage',
  },
  {
    name: 'chloe',
    reminder: /have you paid the overdue instalment/,
    button: 'Pay now',
    leadsTo: 'UpcomingPurchases',
  },
  { name: 'dev', reminder: /best to contact the Debt/, button: 'Contact CRS', leadsTo: undefined },
]) {
  test(`before the chat, ${name} is told what to do, and can chat all the same`, async ({ page }) => {
    await signInAs(page, name);
    await openHelp(page);
    const drawer = page.getByRole('dialog');
    for (const close of waysOut) {
      await press(page, 'Live Chat');
      await expect(drawer.getByRole('heading', { name: reminder })).toBeInViewport({ ratio: 1 });
      await close(page);
      await expect(drawer).toHaveCount(0);
      await seeScreen(page, 'Help');
    }

    await press(page, 'Live Chat');
    await expectAccessible(page);
    await press(page, 'Live chat');
    await expect(messenger(page).getByText('Write to us about anything')).toBeVisible();
    await press(page, 'Close');

    await press(page, 'Live Chat');
    if (leadsTo) {
      await press(page, button);
      await seeScreen(page, leadsTo);
    } else {
      const site = page.waitForEvent('popup');
      await press(page, button);
      await expect((await site).getByText('Finding a way out of debt')).toBeVisible();
    }
  });
}

test('a notification opens an article or a video, on a locked phone after the unlock', async ({ page }) => {
  const startWith = async (params: object) => {
    const action = { id: 'open-help-centre', params };
    const notificationId = Object.keys(params).join();
    const notification = { notificationId, title: 'Varbo', additionalData: { action } };
    await page.evaluate(`varbo.openPushAtNextStart(${JSON.stringify(notification)})`);
    await page.reload();
  };
  const unlock = async () => {
    await expect(page.getByText('Enter your passcode')).toBeVisible();
    await page.keyboard.type(PASSCODE);
  };

  await signIn(page);
  await seeScreen(page, 'Dashboard');
  await setPasscode(page);
  await startWith({ articleId: 'purchase-declined-by-gps' });
  await unlock();
  await expect(helpCentre(page).getByText('Why was my purchase declined?')).toBeVisible();
  await press(page, 'Close');
  await seeScreen(page, 'Help');

  await startWith({ videoTitle: 'how_to_use_rewards' });
  await unlock();
  await seeScreen(page, 'FULL_SCREEN_VIDEO');
  await page.goBack();
  await seeScreen(page, 'Help');
});

test('a customer finds articles in the help centre, and chats with support', async ({ page, backEnd }) => {
  await signIn(page);
  await openHelp(page);
  await expect(page.getByText('Need help with a transaction?')).toBeVisible();
  await expectAccessible(page);

  await press(page, 'Type your question here');
  const field = page.getByRole('textbox', { name: 'Type your question here' });
  await expect(field).toBeFocused();
  await press(page, 'Close account');
  await expectAccessible(page);
  await press(page, 'How do I close my account?');
  await expect(helpCentre(page).getByText('Open My Account and choose')).toBeVisible();
  await expectNoScrollBars(page);
  await expectOnPhone(page, 'Help centre');
  await press(page, 'Close');
  await field.fill('zebra');
  await expect(page.getByText('No related articles found')).toBeVisible();
  await backEnd.tell('faults', { call: 'GET /help/articles', status: 500, times: 1 });
  await field.fill('refund');
  await expect(page.getByText('Oops, something went wrong')).toBeVisible();
  await press(page, 'Try again');
  await expect(page.getByRole('button', { name: 'When does my refund arrive?' })).toBeVisible();
  await field.fill('re');
  await expect(page.getByRole('heading', { name: 'Top searches' })).toBeVisible();
  await press(page, 'Cancel');

  await page.evaluate("varbo.writeAsSupport('Your refund is on its way')");
  await page.getByRole('tab', { name: 'Shop' }).click();
  await openHelp(page);
  await press(page, 'Continue chatting with us');
  await expect(messenger(page).getByText('Your refund is on its way')).toBeVisible();
  await messenger(page).getByLabel('Your message').fill('Thank you');
  await messenger(page).getByRole('button', { name: 'Send' }).click();
  await expect(messenger(page).getByRole('listitem')).toHaveText(['Your refund is on its way', 'Thank you']);
  await press(page, 'Close');
  await expect(page.getByRole('button', { name: 'Continue chatting with us' })).toHaveCount(0);

  await press(page, 'Live Chat');
  await expect(messenger(page).getByText('Thank you')).toBeVisible();
  await backEnd.tell('reset');
  await page.evaluate("varbo.openLink('com.payvarbo.app://credit_limit_builder')");
  // The session has ended, and the chat with it.
  await expect(page.getByRole('button', { name: 'Sign In' })).toBeVisible();
  await expect(page.getByTitle('Messages')).toHaveCount(0);
});

test('after an article, the browser’s back button still goes one step back in the app', async ({ page }) => {
  await signInAs(page, 'felix');
  await openHelp(page);
  await press(page, 'Refunds');
  await helpCentre(page).getByRole('link', { name: 'When does my refund arrive?' }).click();
  await expect(helpCentre(page).getByRole('heading', { name: 'When does my refund arrive?' })).toBeVisible();
  await press(page, 'Close');
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.goBack();
  await seeScreen(page, 'Dashboard');
});
