import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { enterCode, logIn, openSignIn } from './signIn';

const SAVE = 'POST /customer-api/v3/setting';

test.use({ locale: 'en-GB' });

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

test('the default way to pay changes only once it has been saved and, if need be, signed for', async ({
  page,
  backEnd,
}) => {
  const paysLater = page.getByRole('switch', { name: 'Pay over 6 weeks' });
  await openSignIn(page, '/pay_default');
  await logIn(page, 'iris@varbo.example');
  await enterCode(page);
  await expect(paysLater).toBeChecked();
  await expectAccessible(page);

  await paysLater.click();
  await expectAccessible(page);
  await backEnd.tell('faults', { call: SAVE, status: 500, times: 1 });
  await page.getByRole('button', { name: 'Confirm' }).dblclick();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await expect(paysLater).toBeChecked();
  await expectAccessible(page);

  await backEnd.tell('faults', { call: SAVE, loseAnswer: true, times: 1 });
  await paysLater.click();
  await press(page, 'Confirm');
  await expect(paysLater).not.toBeChecked();

  await paysLater.click();
  await press(page, 'Confirm');
  await press(page, 'Back');
  await expect(paysLater).not.toBeChecked();
  await paysLater.click();
  await press(page, 'Confirm');
  await press(page, 'Sign and agree');
  await expect(paysLater).toBeChecked();
});
