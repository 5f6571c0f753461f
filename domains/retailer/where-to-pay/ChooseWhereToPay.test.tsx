import { act, screen } from '@testing-library/react-native';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import { setCardPushStatus, updateCardPushStatus } from '@/state/settings/actions';
import { render } from '@/testing/render';
import { ChooseWhereToPay } from './ChooseWhereToPay';

const wallet = (activeWallet: string | null) => ({ activeWallet }) as never;

const show = (inStoreAvailable: boolean, cardPushStatus: null | never) =>
  render(<ChooseWhereToPay error={false} />, {
    state: {
      customer: { customerSpend: { inStoreAvailable } as CustomerSpend },
      settings: { cardPushStatus },
      spend: { purchaseUnlockChannel: 'INSTORE' },
    },
  });
const tab = () => screen.getByRole('button', { name: /^In store/ });

test.each([
  [true, 'apple', 'Tap & pay with Varbo Anywhere', 'INSTORE'],
  [true, null, 'Is not available on your device', 'INSTORE'],
  [false, 'apple', /coming soon/, 'ONLINE'],
])(
  'the in-store tab (available: %s, wallet: %s) says "%s", and the chosen place is %s',
  async (inStoreAvailable, activeWallet, text, channel) => {
    const { getState } = await show(inStoreAvailable, wallet(activeWallet));
    expect(screen.getByText(text)).toBeVisible();
    if (inStoreAvailable && activeWallet) expect(tab()).toBeSelected();
    else expect(tab()).toBeDisabled();
    expect(getState().spend.purchaseUnlockChannel).toBe(channel);
  },
);

test('while the phone’s wallet is unknown, the app asks for it and does not say that there is none', async () => {
  const { actions, dispatch } = await show(true, null);
  expect(actions).toContainEqual(updateCardPushStatus.start());
  expect(screen.queryByText('Is not available on your device')).toBeNull();
  expect(tab()).toBeDisabled();
  await act(async () => dispatch(setCardPushStatus(wallet('apple'))));
  expect(tab()).toBeEnabled();
});
