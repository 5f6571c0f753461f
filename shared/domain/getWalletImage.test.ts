import { getWalletImage } from './getWalletImage';

test.each([
  ['google', 'google-logo.png'],
  ['samsung', 'samsung-pay.png'],
  ['apple', 'apple-logo.png'],
  ['another', 'apple-logo.png'],
])('the wallet "%s" has the picture %s', (wallet, file) => {
  expect(getWalletImage(wallet)).toMatchObject({ testUri: expect.stringContaining(file) });
});
