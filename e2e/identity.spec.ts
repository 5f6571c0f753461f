import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { seeScreen } from './seeScreen';
import { enterCode, logIn, openSignIn } from './signIn';

test.use({ locale: 'en-US' });

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

async function reach(page: Page, route: string) {
  await seeScreen(page, route);
  await expectAccessible(page);
}

async function takePhotos(page: Page) {
  await press(page, 'Take photo');
  await press(page, 'Take selfie');
}

test('an identity check fails with the first photo and passes with the next', async ({ page }) => {
  await openSignIn(page, '/onfido');
  await page.evaluate('varbo.blockCamera()');
  await logIn(page, 'theo@varbo.example');
  await enterCode(page);
  await reach(page, 'OnfidoWelcomePage');
  await press(page, 'Get started');
  await press(page, 'Start Verification');
  await reach(page, 'OnfidoCameraPermissionPage');
  await press(page, 'Open Settings');
  await press(page, 'Allow the camera');
  await press(page, 'Start Verification');

  await expect(page.getByText('Photograph your driving licence')).toBeVisible();
  await press(page, 'Close');
  await press(page, 'Start Verification');
  await takePhotos(page);
  await reach(page, 'OnfidoErrorPage');
  await press(page, 'Upload license again');
  await takePhotos(page);
  await reach(page, 'OnfidoSuccessPage');
  await page.getByTestId('finish-btn').click();
  await seeScreen(page, 'AllDone');
  for (const route of ['AccountHome', 'Dashboard']) {
    await page.goBack();
    await seeScreen(page, route);
  }
});
