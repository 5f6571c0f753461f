import { expect, expectAccessible, test } from './app';
import { seeScreen } from './seeScreen';
import { enterCredentials, signInAs } from './signIn';

test.use({ locale: 'en-GB' });

const ADDRESS = {
  addressLine1: '3 Old Ropewalk',
  addressLine2: null,
  city: 'Bristol',
  postalCode: 'BS1 9ZY',
  country: { id: '826' },
};

test('a friend signs up by an invite link, and is listed as soon as their name is known', async ({
  page,
  browser,
  backEnd,
}) => {
  await signInAs(page, 'ella');
  const openInvites = () => page.evaluate("varbo.openLink('com.payvarbo.app://refer')");
  await openInvites();
  await expect(page.getByText('Refer a friend. Earn £10 each.')).toBeVisible();
  await expectAccessible(page);
  await page.getByTestId('share-invite-link').click();
  const sheet = page.getByRole('dialog', { name: 'Earn £10 when you sign up to Varbo' });
  await expectAccessible(page);
  const [link = ''] = /http\S+/.exec(await sheet.innerText()) ?? [];
  await sheet.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: 'Back' }).click();
  await seeScreen(page, 'Dashboard');

  const friend = await (await browser.newContext({ locale: 'en-GB' })).newPage();
  await friend.goto(link);
  await enterCredentials(friend, 'robin@varbo.example');
  await friend.getByRole('checkbox', { name: 'I’ve checked my email is correct' }).click();
  const answer = friend.waitForResponse('**/auth0/signup');
  await friend.getByRole('button', { name: 'Create account' }).click();
  const { customerId } = (await (await answer).json()).data;

  await openInvites();
  await expect(page.getByText('Refer a friend. Earn £10 each.')).toBeVisible();
  await expect(page.getByText('Friends', { exact: true })).toBeHidden();
  await page.getByRole('button', { name: 'Back' }).click();
  const name = { firstName: 'Robin', lastName: 'Vale', dob: '1990-12-31' };
  const details = { customerWaitId: customerId, countryCode: '44', ...name, address: [ADDRESS] };
  await page.request.post(`${backEnd.url}/gb.api/customer-api/register`, { data: details });
  await openInvites();
  await expect(page.getByRole('listitem').filter({ hasText: 'Robin Vale' })).toContainText('Pending');
  await expectAccessible(page);
});
