import { act, screen } from '@testing-library/react-native';
import { clearJournal, told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { CustomerSpend, TransactionHistory } from '@/shared/domain/customerRecords';
import * as navigation from '@/shared/navigation/navigation';
import { fetchHasSignedAnyRca, sendCustomerSignatureDetails } from '@/state/spend/agreements/actions';
import { setSnoozeUnlockedModalVisible } from '@/state/spend/snooze/actions';
import { makeTransaction } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { PurchasesBanner } from '../list/PurchasesBanner';
import { SnoozeUnlockBottomSheetVariant } from './SnoozeUnlockBottomSheetVariant';
import { SnoozeUnlockedBottomSheet } from './SnoozeUnlockedBottomSheet';

const navigate = jest.spyOn(navigation, 'navigate').mockImplementation();
beforeAll(() => initMixpanel(undefined, 'token'));
beforeEach(() => {
  clearJournal();
  navigate.mockClear();
});

async function open(rcaSigned: boolean) {
  const app = await render(
    <SnoozeUnlockedBottomSheet variant={SnoozeUnlockBottomSheetVariant.PURCHASE_UNLOCK} />,
    {
      state: {
        customer: { customerSpend: { currency: 'GBP' } as CustomerSpend },
        spend: { snoozePriorConfig: { snoozeEnabled: true, fee: 2, rcaSigned } },
      },
    },
  );
  expect(screen.queryByRole('heading')).toBeNull();
  await act(async () => app.dispatch(setSnoozeUnlockedModalVisible(true)));
  return app;
}
const events = () =>
  told('analytics', 'track')
    .map(([name]) => name)
    .filter((name) => String(name).includes('snooze'));

test.each([
  [true, 'Yes! You’ve unlocked Varbo Snooze', 'Got it', 'unlock_snooze', 'got_it'],
  [false, 'Need more time to pay? Introducing Snooze', 'Maybe later', 'unlocked_snooze', 'maybe_later'],
])('agreement signed: %s, the title is "%s"', async (isSigned, title, button, screenName, closing) => {
  const { user, getState } = await open(isSigned);
  expect(screen.getByRole('heading')).toHaveTextContent(title);
  expect(screen.getByText(/or just your last payment for £2.00/)).toBeOnTheScreen();
  expect(screen.queryByText('View agreement') === null).toBe(isSigned);
  await user.press(screen.getByText(button));
  expect(screen.queryByRole('heading')).toBeNull();
  expect(getState().spend.snoozeUnlockedModalVisible).toBe(false);
  const closed = `${screenName}_${closing}`;
  expect(events()).toEqual([screenName, closed, closed]);
});

test.each([
  ['on this phone', sendCustomerSignatureDetails.success()],
  ['on another phone', fetchHasSignedAnyRca.success({ signed: true })],
])('a customer who has signed %s can snooze whatever the configuration says', async (_, signature) => {
  const { user, dispatch } = await render(
    <>
      <PurchasesBanner />
      <SnoozeUnlockedBottomSheet variant={SnoozeUnlockBottomSheetVariant.PURCHASE_UNLOCK} />
    </>,
    {
      state: {
        flags: { [BooleanFlag.SNOOZE_UNLOCKED_ENABLED]: true },
        customer: { transactionHistory: { allTransactions: [makeTransaction()] } as TransactionHistory },
        spend: { snoozePriorConfig: { snoozeEnabled: true, fee: 2, rcaSigned: false } },
      },
    },
  );
  await user.press(screen.getByRole('button', { name: 'Unlock Snooze' }));
  expect(screen.getByText('View agreement')).toBeVisible();
  await act(async () => dispatch(signature));
  await user.press(screen.getByText('Got it'));
  expect(screen.queryByText('Unlock Snooze')).toBeNull();
});

test('when the agreement closes, the dashboard learns whether it was signed', async () => {
  const { user } = await open(false);
  await user.press(screen.getByText('View agreement'));
  const [[route, { runWhenDone, ...place }]] = navigate.mock.calls as unknown as [
    [string, { runWhenDone: (isSigned: boolean) => void }],
  ];
  expect([route, place]).toEqual([
    'RCAAgreementTerms',
    {
      screen_name: 'unlocked_snooze',
      variant: 'purchase_unlock',
      domain: 'spend',
      feature: 'payment',
      sub_feature: 'snooze',
    },
  ]);
  expect(events()).toContain('unlocked_snooze_view_agreement_purchase_unlock');
  for (const isSnoozeUnlocked of [true, false]) {
    runWhenDone(isSnoozeUnlocked);
    const params = { screen: 'Dashboard', params: { isSnoozeUnlocked }, initial: false };
    expect(navigate).toHaveBeenLastCalledWith('TabStack', { screen: 'ShopStack', params });
  }
});
