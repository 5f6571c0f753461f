import { fireEvent, screen } from '@testing-library/react-native';
import { clearAuthHeaders } from '@/api/bearer';
import { journal } from '@/platform/journal';
import { watchCardSagas } from '@/sagas/card/cardSagas';
import { watchCustomerSagas } from '@/sagas/customer/customerSagas';
import * as navigation from '@/shared/navigation/navigation';
import { openIntercomChat } from '@/state/customer/actions';
import { render } from '@/testing/render';
import { signInAs } from '@/testing/sandboxAnswers';
import { answerVaultFromSandbox } from '@/testing/vaultAnswers';
import { AddDebitCardErrorModal } from './AddDebitCardErrorModal';
import { AddDebitCardScreen } from './AddDebitCardScreen';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('@/platform/flashMessage');
jest.mock('@/platform/ipAddress', () => ({ getIpAddress: async () => '10.0.0.7' }));
jest.spyOn(navigation, 'currentScreen').mockReturnValue({ key: 'form', name: 'AddDebitCard' });
const navigate = jest.spyOn(navigation, 'navigate').mockImplementation();

const NUMBER = 'Card number';

/** An address that another form has left in the store. This form must not take it over. */
const retrieve = { addressLine1: '3 Old Ropewalk', city: 'Bristol', postalCode: 'BS1 6QR' };

async function show() {
  const { sandbox, state, ...given } = signInAs('kate@varbo.example');
  answerVaultFromSandbox(sandbox);
  const app = await render(<AddDebitCardScreen />, {
    ...given,
    state: { ...state, signUp: { address: { retrieve } } },
    sagas: [watchCardSagas, watchCustomerSagas],
  });
  const tell = (view: string, message: object) =>
    fireEvent(screen.getByLabelText(view, { includeHiddenElements: true }), 'message', {
      nativeEvent: { data: JSON.stringify(message) },
    });
  const fill = async (number: string) => {
    await app.user.type(screen.getByLabelText('Name on card'), 'Kate Winter');
    await app.user.type(screen.getByLabelText(NUMBER), number);
    await app.user.type(screen.getByLabelText('Exp'), '1235');
    // On a Persian number pad.
    await app.user.type(screen.getByLabelText('CVV'), '۱۲۳');
  };
  const submit = () => app.user.press(screen.getByTestId('submit-btn'));
  await submit();
  expect(fetch).not.toHaveBeenCalled();
  await tell('Browser information', { process: 'browserInfo', browserInfo: { ScreenWidth: 390 } });
  return { ...app, sandbox, tell, fill, submit };
}

beforeEach(() => jest.clearAllMocks());
afterEach(clearAuthHeaders);

test('a card goes from the fields to the vault, and nowhere else', async () => {
  const { user, fill, submit, actions, getState } = await show();
  await fill('4111111111111112');
  await submit();
  expect(screen.getByLabelText(NUMBER)).toHaveProp('accessibilityHint', 'Check your card number');
  expect(screen.queryByText('Check the code')).toBeNull();
  expect(fetch).not.toHaveBeenCalled();

  await user.clear(screen.getByLabelText(NUMBER));
  await user.type(screen.getByLabelText(NUMBER), '4111111111111111');
  // As some password managers fill it in.
  await fireEvent.changeText(screen.getByLabelText('Exp'), '12/2035');
  await submit();
  expect(await screen.findByText('Card added')).toBeOnTheScreen();
  const sent = jest.mocked(fetch).mock.lastCall?.[1];
  expect(JSON.parse(String(sent?.body))).toMatchObject({
    cardNumber: '4111 1111 1111 1111',
    cardExpDate: '12/35',
    differentAddress: false,
    additionalInfo: { browserInfo: { ScreenWidth: 390, IP: '10.0.0.7' } },
  });
  expect(screen.getByLabelText(NUMBER, { includeHiddenElements: true })).toHaveDisplayValue('');
  expect(JSON.stringify([actions, getState(), journal])).not.toContain('4111');
});

test("the card's fields are hidden behind the bank's page, and keep their values if the bank refuses", async () => {
  const { user, fill, submit, tell } = await show();
  await fill('4111111111111103');
  await submit();
  await screen.findByLabelText('Your bank');
  expect(screen.queryByLabelText(NUMBER)).toBeNull();

  await tell('Your bank', { process: 'on3DSVerifyCallback' });
  expect(screen.getByLabelText('Your bank')).toBeOnTheScreen();
  await tell('Your bank', { process: 'on3DSVerifyCallback', status: 'Failed' });
  expect(screen.queryByLabelText('Your bank')).toBeNull();
  expect(screen.getByLabelText(NUMBER)).toHaveDisplayValue('4111 1111 1111 1103');
  expect(navigate).toHaveBeenLastCalledWith('AddDebitCardErrorScreen', undefined);

  await submit();
  await fireEvent(await screen.findByLabelText('Your bank'), 'httpError', { nativeEvent: {} });
  const title = 'Seems like there is an issue on our side';
  expect(await screen.findByText(title)).toBeOnTheScreen();
  await user.press(screen.getByRole('button', { name: 'Close' }));
  expect(screen.queryByText(title)).toBeNull();
});

test('customers who ask for help are marked for the live chat queue about debit cards', async () => {
  const state = { card: { addCardError: 2 } };
  const { user, actions } = await render(<AddDebitCardErrorModal />, { state });
  await user.press(screen.getByRole('button', { name: 'Live chat' }));
  const mark = { debit_card_support_requested: expect.stringMatching(/^\d{4}-/) };
  expect(actions.find(openIntercomChat.match)?.payload).toMatchObject(mark);
});
