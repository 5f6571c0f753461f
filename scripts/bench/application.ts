import { openPage, repeat, serve, timeToFrame } from './browser.ts';

/** How long a modest phone takes from the button of a sign-up step to the first frame of the next, in milliseconds. */
export async function measureApplication(build: string) {
  const url = await serve(build);
  return repeat(async () => {
    await fetch(`${url}/sandbox/reset`, { method: 'POST' });
    const page = await openPage(4);
    await page.goto(url);
    await page.getByRole('button', { name: 'Sign In' }).click();
    await page.getByRole('textbox', { name: 'Email' }).fill('phone@varbo.example');
    await page.getByRole('textbox', { name: 'Password' }).fill('Varbo-1234');
    await page.getByRole('button', { name: 'Log in' }).click();
    const begin = page.getByRole('button', { name: 'Continue' });
    await begin.waitFor();
    await page.waitForTimeout(1500);
    const number = await timeToFrame(begin, '[data-testid=mobile-number-input]');

    await page.getByTestId('mobile-number-input').fill('07700900123');
    await page.waitForTimeout(1500);
    await page.getByTestId('mobile-number-number-submit-btn').click();
    await page.getByLabel('Digit 1 of 6').fill('246810');
    const edit = page.getByTestId('edit-address');
    await edit.waitFor();
    await page.waitForTimeout(1500);
    const address = await timeToFrame(edit, '[data-testid=address-search-input]');
    await page.close();
    return { number, address };
  });
}
