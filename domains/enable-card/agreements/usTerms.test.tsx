import { screen } from '@testing-library/react-native';
import { PurchaseUnlockChannel, PurchaseUnlockMethod } from '@/shared/domain/purchase';
import { fetchUSLoanAgreement } from '@/state/spend/agreements/actions';
import { render } from '@/testing/render';
import { AutoBillingTermsScreen } from './AutoBillingTermsScreen';
import { LoanAgreementTermsScreen } from './LoanAgreementTermsScreen';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('@/platform/pdf/PdfView');

const spend = {
  purchaseUnlockChannel: PurchaseUnlockChannel.INSTORE,
  purchaseUnlockMethod: PurchaseUnlockMethod.NOW,
};

test.each([
  ['Help', { purchaseUnlockChannel: 'ONLINE', varboNow: false }],
  ['RetailerAnywhere', { purchaseUnlockChannel: 'INSTORE', varboNow: true }],
])('opened from %s, the loan agreement is fetched for %j', async (navigatedFrom, purchase) => {
  const { actions } = await render(<LoanAgreementTermsScreen />, {
    params: { navigatedFrom },
    state: { spend },
  });
  expect(actions).toEqual([fetchUSLoanAgreement.start(purchase as never)]);
});

test.each([
  [undefined, undefined],
  [true, 3],
  [false, 2],
])('auto billing terms (Varbo Anywhere: %s) lead back to step %s', async (isVarboAnywhere, initialScreen) => {
  const { navigation, user } = await render(<AutoBillingTermsScreen />, { params: { isVarboAnywhere } });
  await user.press(screen.getByRole('button', { name: 'Back' }));
  expect(navigation.goBack).toHaveBeenCalledTimes(initialScreen ? 0 : 1);
  expect(navigation.navigate.mock.calls).toEqual(
    initialScreen ? [['RetailerAnywhere', { isVarboAnywhere, initialScreen }, { merge: true }]] : [],
  );
});
