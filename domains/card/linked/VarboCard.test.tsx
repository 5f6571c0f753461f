import { screen } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';
import { watchCustomerSagas } from '@/sagas/customer/customerSagas';
import { toast } from '@/shared/device/toast';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import type { GivenAnswer } from '@/testing/backEndAnswers';
import { render } from '@/testing/render';
import { VarboCard } from './VarboCard';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));
jest.spyOn(toast, 'success').mockImplementation();
const tellError = jest.spyOn(toast, 'error').mockImplementation();

const VAULT = 'POST /customer-api/re-generate-card';
const virtualCard = { PAN: 'XXXXXXXXXXXX1001', cardExpDate: '10/29', publicToken: 'card-1' };
const fullCard = { PAN: '5390120000001001', CVV: '201', cardExpDate: '10/29' };
const MASKED = '••••  ••••  ••••  1001';

async function show(hasActivePaymentCard: boolean, vault: GivenAnswer = { data: { data: fullCard } }) {
  const app = await render(<VarboCard testID="varbo-card" />, {
    sagas: [watchCustomerSagas],
    state: { customer: { customerSpend: { hasActivePaymentCard } as CustomerSpend } },
    answers: { 'GET /customer-api/virtualcarddetail': { data: { data: virtualCard } }, [VAULT]: vault },
  });
  await screen.findByText(MASKED);
  await app.user.press(screen.getByTestId('varbo-card'));
  return app;
}

test('a tap reveals the card, and a tap on the line below copies its number and masks it again', async () => {
  const { user } = await show(true);
  expect(await screen.findByText('5390  1200  0000  1001')).toBeVisible();
  await user.press(screen.getByText('Tap here to copy details to clipboard'));
  expect(setStringAsync).toHaveBeenCalledWith(fullCard.PAN, { android: { isSensitive: true } });
  expect(toast.success).toHaveBeenCalledWith('Card details copied');
  expect(screen.getByText(MASKED)).toBeVisible();
  expect(screen.getByText('Tap card to view details')).toBeVisible();
});

test('a customer without a debit card is asked to add one, and the card stays masked', async () => {
  const { requests } = await show(false);
  expect(await screen.findByTestId('add-debit-card-modal')).toBeOnTheScreen();
  expect(requests.filter(({ vault }) => vault)).toEqual([]);
});

test('if the vault fails, the customer reads its message', async () => {
  await show(true, { status: 500, data: { error: { displayMessage: 'The vault is closed' } } });
  expect(await screen.findByText(MASKED)).toBeVisible();
  expect(tellError).toHaveBeenCalledWith('The vault is closed');
});
