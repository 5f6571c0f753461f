import { act, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { watchOpenBankingSagas } from '@/sagas/openBanking/openBankingSagas';
import { watchSettingsSagas } from '@/sagas/settings/settingsSagas';
import { RouteNames } from '@/shared/navigation/routeNames';
import { postOpenBankingCallback } from '@/state/openBanking/actions';
import { fetchOpenBankingAccountAuthRequest } from '@/state/settings/actions';
import { render } from '@/testing/render';
import { signInAs } from '@/testing/sandboxAnswers';
import { OpenBankingAccountRequestSummaryScreen } from './OpenBankingAccountRequestSummaryScreen';
import { OpenBankingSelectBankScreen } from './OpenBankingSelectBankScreen';

afterEach(() => jest.useRealTimers());

const openUrl = jest.spyOn(Linking, 'openURL').mockImplementation(async () => {});

test('after a failure the banks can be fetched again, and a typed name finds its bank', async () => {
  const { sandbox, ...visit } = signInAs('ella@varbo.example');
  sandbox.state.faults.push({ call: 'GET /customer-api/openbanking/institutions', status: 500, times: 1 });
  const { user, navigation, requests } = await render(<OpenBankingSelectBankScreen />, {
    ...visit,
    sagas: [watchSettingsSagas],
  });
  await user.press(await screen.findByText('Try again'));
  expect(await screen.findByText('Select your bank')).toBeOnTheScreen();
  await user.type(screen.getByPlaceholderText('Search...'), 'Coalport  bank ');
  await waitFor(() => expect(screen.getAllByTestId('bank-logo-container')).toHaveLength(1), {
    timeout: 10_000,
  });
  await user.press(screen.getByLabelText('Coalport Bank'));
  expect(navigation.navigate).toHaveBeenCalledWith(RouteNames.OPEN_BANKING_ACCOUNT_REQUEST_SUMMARY, {
    bankName: 'Coalport Bank',
  });
  expect(requests.at(-1)?.body).toEqual({ institutionId: 'coalport-bank' });
});

test('"Next" opens only the bank chosen last, and is disabled once the customer is back from it', async () => {
  const { user, dispatch, until, sandbox } = await openSummary();
  const next = () => screen.getByTestId('banking-request-summary-next-btn');
  const choose = (id: string, end: 'success' | 'error') =>
    act(async () => {
      dispatch(fetchOpenBankingAccountAuthRequest.start(id));
      await until(fetchOpenBankingAccountAuthRequest[end]);
    });

  await choose('coalport-bank', 'success');
  await user.press(next());
  expect(openUrl).toHaveBeenCalledWith(expect.stringContaining('/bank/consents/'));

  sandbox.state.faults.push({
    call: 'POST /customer-api/openbanking/account-auth-request',
    status: 500,
    times: 1,
  });
  await choose('harbour-mutual', 'error');
  expect(next()).toBeDisabled();

  await choose('coalport-bank', 'success');
  expect(next()).toBeEnabled();
  await act(async () => dispatch(postOpenBankingCallback.start({})));
  expect(next()).toBeDisabled();
});

async function openSummary() {
  const visit = signInAs('ella@varbo.example');
  const view = await render(<OpenBankingAccountRequestSummaryScreen />, {
    ...visit,
    sagas: [watchSettingsSagas, watchOpenBankingSagas],
    params: { bankName: 'Coalport Bank' },
  });
  return { ...view, sandbox: visit.sandbox };
}

test.each([
  ['ella', '01/05/2031'],
  ['niamh', '01/05/2031'],
  ['olivia', '05/01/2031'],
])('%s reads that the access ends on %s', async (name, date) => {
  jest.useFakeTimers({ now: new Date('2031-01-31T12:00:00'), advanceTimers: true });
  await render(<OpenBankingAccountRequestSummaryScreen />, {
    ...signInAs(`${name}@varbo.example`),
    params: { bankName: 'Coalport Bank' },
  });
  expect(screen.getByText(new RegExp(date), { includeHiddenElements: true })).toBeOnTheScreen();
});
