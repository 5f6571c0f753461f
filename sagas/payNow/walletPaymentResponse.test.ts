import { ddError } from '@/services/logging';
import { normalizeWalletPaymentResponse } from './walletPaymentResponse';

jest.mock('@/services/logging');

test('the payment data in the wallet’s answer is parsed', () => {
  const token = { paymentData: '{"version":"EC_v1"}', transactionId: 'abc' };
  expect(normalizeWalletPaymentResponse({ token, network: 'visa' })).toEqual({
    token: { paymentData: { version: 'EC_v1' }, transactionIdentifier: 'abc' },
    network: 'visa',
  });
});

test.each([{}, { token: { paymentData: 'not JSON', transactionId: 'abc' } }])(
  '%j can’t be read and is logged',
  (answer) => {
    expect(normalizeWalletPaymentResponse(answer)).toBeNull();
    expect(ddError).toHaveBeenCalledWith('Pay Now: error during wallet payment response parse', {
      error: expect.any(SyntaxError),
    });
  },
);
