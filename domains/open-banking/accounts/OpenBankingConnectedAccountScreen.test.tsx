import { act, screen, waitFor } from '@testing-library/react-native';
import { watchCustomerSagas } from '@/sagas/customer/customerSagas';
import { watchOpenBankingSagas } from '@/sagas/openBanking/openBankingSagas';
import type { BankAccount } from '@/sandbox/customers/customer';
import { fetchOpenBankingConnectedAccounts, putOpenBankingRevokeConsent } from '@/state/openBanking/actions';
import { render } from '@/testing/render';
import { signInAs } from '@/testing/sandboxAnswers';
import { startSagas } from '@/testing/startSagas';
import { OpenBankingConnectedAccountScreen } from './OpenBankingConnectedAccountScreen';

/** Opens the account with this key from Amelia's list. `more` overwrites fields of all her accounts. */
async function openAccount(key: number, more?: Partial<BankAccount>) {
  const visit = signInAs('amelia@varbo.example');
  for (const account of visit.customer.bankAccounts) Object.assign(account, more);
  const sagas = [watchOpenBankingSagas, watchCustomerSagas];
  const list = startSagas(sagas, visit);
  await list.carryOut(fetchOpenBankingConnectedAccounts.start(), fetchOpenBankingConnectedAccounts);
  list.stop();
  const state = { ...visit.state, openBanking: list.getState().openBanking };
  const view = await render(<OpenBankingConnectedAccountScreen />, {
    ...visit,
    state,
    sagas,
    params: { key },
  });
  return { ...view, customer: () => visit.sandbox.state.customers[visit.customer.id] };
}

test('the page keeps showing its account when the next fetch gives the accounts other keys', async () => {
  const { customer, dispatch, until, user } = await openAccount(0);
  expect(screen.getByText('Harbour Mutual')).toBeOnTheScreen();
  const self = customer();
  self?.bankAccounts.reverse();
  await act(async () => {
    dispatch(fetchOpenBankingConnectedAccounts.start());
    await until(fetchOpenBankingConnectedAccounts.success);
  });
  expect(screen.getByText('Harbour Mutual')).toBeOnTheScreen();

  await user.press(screen.getByText('Revoke consent'));
  await user.press(await screen.findByText('Proceed'));
  await waitFor(() => expect(screen.getByText('Revoked')).toBeOnTheScreen());
  const revoked = customer()?.bankAccounts.filter(({ status }) => status === 'Revoked');
  expect(revoked?.map(({ name }) => name).sort()).toEqual(['Fen & Marsh', 'Harbour Mutual']);
});

test('of two accounts without a number the one that was opened is shown', async () => {
  await openAccount(2, { accountNumber: '' });
  expect(screen.getByText('Savings account')).toBeOnTheScreen();
});

test('access that has ended can be renewed, and the customer reads for how long', async () => {
  const { user, actions } = await openAccount(4);
  expect(screen.getByText('12 days ago')).toBeOnTheScreen();
  expect(screen.queryByText('Revoke consent')).toBeNull();
  await user.press(screen.getByText('Renew access'));
  expect(await screen.findByText('Access renewed')).toBeOnTheScreen();
  expect(screen.getByText(/another 90 days/)).toBeOnTheScreen();
  expect(actions.some(putOpenBankingRevokeConsent.start.match)).toBe(false);
});
