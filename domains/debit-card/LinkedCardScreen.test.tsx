import { fireEvent, screen } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';
import { watchCustomerSagas } from '@/sagas/customer/customerSagas';
import { toast } from '@/shared/device/toast';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import { render } from '@/testing/render';
import { LinkedCardScreen } from './LinkedCardScreen';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));
jest.spyOn(toast, 'success').mockImplementation();

const virtualCard = { PAN: 'XXXXXXXXXXXX1001', cardExpDate: '10/29', publicToken: 'card-1' };
const fullCard = { PAN: '5390120000001001', CVV: '201', cardExpDate: '10/29' };
const at = (pageY: number) => ({ nativeEvent: { touches: [{ pageX: 100, pageY }] } });

test.each([
  ['a tap copies the revealed card, though a finger is never quite still', ['touchMove', at(302)], 1],
  ['a finger’s move hides the revealed card', ['touchMove', at(360)], 0],
  ['scrolling hides the revealed card', ['scrollBeginDrag', {}], 0],
] as const)('%s', async (_, [move, event], copied) => {
  const { user } = await render(<LinkedCardScreen />, {
    sagas: [watchCustomerSagas],
    state: { customer: { customerSpend: { hasActivePaymentCard: true } as CustomerSpend } },
    answers: {
      'GET /customer-api/virtualcarddetail': { data: { data: virtualCard } },
      'POST /customer-api/re-generate-card': { data: { data: fullCard } },
      'other calls': { data: {} },
    },
  });
  await screen.findByText('••••  ••••  ••••  1001');
  await user.press(screen.getByTestId('varbo-card'));
  await screen.findByText('5390  1200  0000  1001');
  jest.mocked(setStringAsync).mockClear();

  const line = screen.getByText('Tap here to copy details to clipboard');
  const [page = line] = screen.container.queryAll(({ type }) => type === 'RCTScrollView');
  await fireEvent(page, 'touchStart', at(300));
  await fireEvent(page, move, event);
  await user.press(line);
  expect(setStringAsync).toHaveBeenCalledTimes(copied);
  expect(screen.getByText('••••  ••••  ••••  1001')).toBeVisible();
});
