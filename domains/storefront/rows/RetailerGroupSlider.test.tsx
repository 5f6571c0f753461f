import { act, screen } from '@testing-library/react-native';
import { WalletService } from '@/platform/deviceWalletTypes';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { CustomerPlan } from '@/shared/domain/customerRecords';
import type { Retailer } from '@/shared/domain/retailerRecords';
import { StoresEnum } from '@/state/customer/types';
import { setCardPushStatus } from '@/state/settings/actions';
import { makeRetailer } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { RetailerGroupSlider } from './RetailerGroupSlider';

const show = (retailers: Partial<Retailer>[], currentStore: StoresEnum, plan = 'varbo-core') =>
  render(
    <RetailerGroupSlider
      group={{ groupType: 'PORTRAIT_LOGO', retailerList: retailers.map(makeRetailer) }}
      groupIndex={2}
      currentStore={currentStore}
      onRetailerPress={jest.fn()}
    />,
    {
      state: {
        flags: { [BooleanFlag.VOUCHERS]: true },
        customer: { customerPlan: { product: { code: plan } } as CustomerPlan },
      },
    },
  );

const voucher = { value: '10% off', description: 'A tenth off' };
const dynamicRewards: Retailer['dynamicRewards'] = { online: { type: 'AMOUNT', amount: 5 } };

test.each<[string, Partial<Retailer>, StoresEnum, string]>([
  ['10% off/Corner Shop/No fees/A tenth off', { displayTags: ['voucher'], voucher }, 'online', 'varbo-core'],
  ['Corner Shop/No fees', { displayTags: ['voucher'], voucher }, 'instore', 'varbo-core'],
  [
    '£5 rewards/Corner Shop/£5 rewards',
    { displayTags: ['rewards'], dynamicRewards, fees: { online: 2 } },
    'online',
    'varbo-core',
  ],
  [
    'Corner Shop/No fees',
    { displayTags: ['unknown', 'noFee'], fees: { online: 0, instore: 2 } },
    'online',
    'varbo-core',
  ],
  ['Corner Shop/No fees', { displayTags: ['payOver3Months'] }, 'online', 'varbo-core'],
  [
    'Pay over 3 months/Corner Shop/No fees',
    { displayTags: ['payOver3Months'] },
    'online',
    'varbo-x-standard',
  ],
])('the shop shows what it offers in this tab and plan: %s', async (texts, retailer, currentStore, plan) => {
  await show([retailer], currentStore, plan);
  expect(screen.getByTestId('retailer-card')).toHaveTextContent(texts.replaceAll('/', ''));
});

test('a shop that sells only in store is shown only to customers who can pay with their phone', async () => {
  const { dispatch } = await show(
    [{ companyName: 'Market Stall', storeType: 'instore' }, { id: 2 }],
    StoresEnum.INSTORE,
  );
  expect(screen.getByText('Corner Shop')).toBeVisible();
  expect(screen.queryByText('Market Stall')).toBeNull();
  const wallet = { availableWallets: [WalletService.Apple], defaultWallet: null, activeWallet: null };
  await act(async () => dispatch(setCardPushStatus({ ...wallet, canPushCard: true, isCardPushed: false })));
  expect(screen.getByText('Market Stall')).toBeVisible();
});
