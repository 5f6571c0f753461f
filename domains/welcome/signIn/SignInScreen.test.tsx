import { act, fireEvent, screen } from '@testing-library/react-native';
import { clearJournal, journal } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { initDD } from '@/services/logging';
import { toast } from '@/shared/device/toast';
import { CountryCode } from '@/shared/domain/country';
import { authenticateRequest, completeAuthDetails } from '@/state/auth/actions';
import { globalLoaderRequest, globalLoaderSelector } from '@/state/globalLoader';
import { setArkoseShouldMount, setArkoseToken } from '@/state/signUp/actions';
import { signUpArkoseShouldMountSelector } from '@/state/signUp/selectors';
import { render } from '@/testing/render';
import { SignInScreen } from './SignInScreen';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

const showError = jest.spyOn(toast, 'error').mockImplementation();

beforeEach(() => showError.mockClear());

async function showSignIn({ isChallengeOn = false } = {}) {
  const app = await render(<SignInScreen />, {
    state: { flags: { [BooleanFlag.ARKOSE_LOGIN]: isChallengeOn } },
  });
  return {
    ...app,
    enter: async (email: string, password: string) => {
      await fireEvent.changeText(screen.getByLabelText('Email'), email);
      await fireEvent.changeText(screen.getByLabelText('Password'), password);
    },
    logIn: () => app.user.press(screen.getByRole('button', { name: 'Log in' })),
    sent: () => app.actions.filter(authenticateRequest.start.match).map(({ payload }) => payload),
    isWaiting: () => globalLoaderSelector(app.getState()),
    /** Posts a message as the challenge's page does. */
    post: (message: object) =>
      fireEvent(screen.getByTestId('bot-challenge', { includeHiddenElements: true }), 'message', {
        nativeEvent: { data: JSON.stringify(message) },
      }),
  };
}

const EMPTY = "Oops, this can't be left empty!";

test.each([
  ['', 'Secret-12', [EMPTY]],
  ['sam@example', 'Secret-12', ["Oops, this isn't a valid email!"]],
  ['sam@example.com', '', [EMPTY]],
  ['sam@example.com', '1234567', ['Oops, should have at least 8 characters!']],
  ['', 'x'.repeat(51), [EMPTY, 'Oops, should have no more then 50 characters!']],
])('the email "%s" with the password "%s" shows an error', async (email, password, errors) => {
  const { enter, sent } = await showSignIn();
  await enter(email, password);
  await fireEvent(screen.getByLabelText('Password'), 'submitEditing');
  expect(screen.getAllByRole('alert').map((alert) => alert.props.children)).toEqual(errors);
  expect(sent()).toEqual([]);
});

test('what was typed is sent without the spaces around the address', async () => {
  const { enter, logIn, sent } = await showSignIn();
  expect(screen.getByRole('button', { name: 'Log in' })).toBeDisabled();
  await enter(' Sam@Example.com ', ' 12345 8');
  await logIn();
  const credentials = { email: 'Sam@Example.com', password: ' 12345 8' };
  expect(sent()).toEqual([{ ...credentials, skipOtpSend: false, uiToken: '' }]);
});

test('the customer waits until the app opens, or until it turns out that it will not', async () => {
  const { enter, logIn, isWaiting, dispatch } = await showSignIn();
  await enter('sam@example.com', 'Secret-12');
  await logIn();
  const details = { customer: { customerId: 7, emailId: 'sam@example.com' } };
  const steps = [
    authenticateRequest.success(),
    completeAuthDetails.start(),
    // Another operation that ends hides the overlay, but the customer still waits here.
    globalLoaderRequest(false),
    completeAuthDetails.success(details),
  ];
  for (const step of steps) {
    await act(async () => dispatch(step));
    expect(isWaiting()).toBe(true);
    expect(screen.getByRole('button', { name: 'Log in' })).toBeDisabled();
  }
  await act(async () => dispatch(completeAuthDetails.error({ message: 'Sorry' })));
  expect(isWaiting()).toBe(false);
  expect(screen.getByRole('button', { name: 'Log in' })).toBeEnabled();
});

describe('with the bot challenge', () => {
  const start = async () => {
    const app = await showSignIn({ isChallengeOn: true });
    await app.enter('sam@example.com', 'Secret-12');
    return app;
  };
  const solved = { callback: 'onCompleted', token: 'token-1' };

  test('a token that came while the customer typed is sent with the form at once', async () => {
    const { logIn, sent, post, actions } = await start();
    await post(solved);
    await logIn();
    expect(sent()).toMatchObject([{ uiToken: 'token-1' }]);
    const waits = actions.filter(globalLoaderRequest.match).map(({ payload }) => payload);
    expect(waits.indexOf(true)).toBe(waits.length - 1);
  });

  test('the form waits until there is a token', async () => {
    const { logIn, sent, post, isWaiting } = await start();
    await logIn();
    expect(isWaiting()).toBe(true);
    expect(sent()).toEqual([]);
    await post(solved);
    expect(sent()).toMatchObject([{ uiToken: 'token-1' }]);
  });

  test('a puzzle shows once the customer sends the form, which waits until it is solved', async () => {
    const { logIn, sent, post, isWaiting } = await start();
    await post({ callback: 'onShown' });
    expect(screen.queryByTestId('bot-challenge')).toBeNull();
    await logIn();
    expect(screen.getByTestId('bot-challenge')).toBeVisible();
    expect(isWaiting()).toBe(false);
    await post({ callback: 'onFailed', response: {} });
    expect(sent()).toEqual([]);
    await post(solved);
    expect(sent()).toMatchObject([{ uiToken: 'token-1' }]);
  });

  const fail = (response: unknown) => (post: (message: object) => Promise<void>) =>
    post({ callback: 'onError', response });

  test.each([
    ['an error', fail({ error: 'Out of order' })],
    ['an error in words', fail('Out of order')],
    ['an error without a reason', fail(null)],
    ['silence', () => act(async () => jest.advanceTimersByTime(20_000))],
  ])('%s ends the wait, and the next press waits for a token again', async (_, happen) => {
    jest.useFakeTimers();
    const { logIn, sent, post, isWaiting } = await start();
    await logIn();
    expect(isWaiting()).toBe(true);
    await happen(post);
    expect(isWaiting()).toBe(false);
    expect(showError).toHaveBeenCalledWith(
      "There's been an issue. Please restart the app and try again in a few minutes.",
    );
    await logIn();
    expect(isWaiting()).toBe(true);
    await post(solved);
    expect(sent()).toMatchObject([{ uiToken: 'token-1' }]);
    jest.useRealTimers();
  });

  test('leaving the screen ends the wait, and a late token does not send the form', async () => {
    const { logIn, sent, isWaiting, leave, dispatch, getState } = await start();
    await logIn();
    await leave();
    expect(isWaiting()).toBe(false);
    expect(signUpArkoseShouldMountSelector(getState())).toBe(false);
    // The form in front starts a challenge of its own, so this form must not run another one.
    await act(async () => dispatch(setArkoseShouldMount(true)));
    expect(screen.queryByTestId('bot-challenge', { includeHiddenElements: true })).toBeNull();
    await act(async () => dispatch(setArkoseToken('late')));
    expect(sent()).toEqual([]);
  });
});

test('no log and no event holds the address, the password or the token', async () => {
  await initDD({ clientToken: 'token', environmentName: 'test', rumAppId: 'app' });
  await initMixpanel(CountryCode.GB, 'token');
  clearJournal();
  const { enter, logIn, post } = await showSignIn({ isChallengeOn: true });
  await enter('sam@example.com', 'Secret-12');
  await post({ callback: 'onFailed', response: { token: 'token-0' } });
  await post({ callback: 'onCompleted', token: 'token-1' });
  await logIn();
  const told = JSON.stringify(journal);
  expect(told).toContain('Arkose: onCompleted');
  expect(told).not.toMatch(/sam@example|Secret-12|token-[01]/);
});
