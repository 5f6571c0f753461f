import { act, screen } from '@testing-library/react-native';
import { closePages, SdkPagesHost } from '@/platform/sdkPages/sdkPages';
import { watchOpenBankingSagas } from '@/sagas/openBanking/openBankingSagas';
import { postOpenBankingToken } from '@/state/openBanking/actions';
import { render } from '@/testing/render';
import { signInAs } from '@/testing/sandboxAnswers';
import { PlaidStartScreen } from './PlaidStartScreen';

/** Opens the screen for a customer, with the SDK's pages beside it. Both talk to the same local back end. */
async function openScreen(before?: (visit: ReturnType<typeof signInAs>) => void) {
  const visit = signInAs('olivia@varbo.example');
  before?.(visit);
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, { method = 'GET', headers, body } = {}) => {
    const request = {
      method,
      url: String(url),
      headers: headers as Record<string, string>,
      body: String(body ?? ''),
    };
    const answer = await visit.sandbox.handle(request);
    return new Response(String(answer.body), { status: answer.status });
  });
  const element = (
    <>
      <PlaidStartScreen />
      <SdkPagesHost />
    </>
  );
  return render(element, { ...visit, sagas: [watchOpenBankingSagas] });
}

const LINK = 'POST /customer-api/openbanking/link';
const linkButton = () => screen.findByTestId('plaid-link-button');

test('after a failure the button fetches a new token, and never opens the pages with an old one', async () => {
  const { user, requests } = await openScreen(({ sandbox, state }) => {
    sandbox.state.faults.push({ call: LINK, status: 500, times: 1 });
    Object.assign(state, { openBanking: { openBankingLinkToken: 'of an earlier visit' } });
  });
  await user.press(await linkButton());
  expect(screen.queryByText('Choose your bank')).toBeNull();
  await user.press(await linkButton());
  expect(await screen.findByText('Choose your bank')).toBeOnTheScreen();
  expect(requests).toHaveLength(2);
});

test('if the customer leaves while a bank is being linked, the link is dropped', async () => {
  const { user, actions } = await openScreen();
  await user.press(await linkButton());
  await user.press(await screen.findByText('Harbour Mutual'));
  await user.type(screen.getByLabelText('User ID'), 'olivia');
  await user.type(screen.getByLabelText('Password'), 'any');
  await user.press(screen.getByRole('button', { name: 'Sign in' }));
  await act(async () => closePages());
  expect(screen.queryByLabelText('Loading')).toBeNull();
  expect(actions.some(postOpenBankingToken.start.match)).toBe(false);
});
