import { screen } from '@testing-library/react-native';
import type { CardPushStatus } from '@/platform/deviceWalletTypes';
import { CountryCode } from '@/shared/domain/country';
import type { CustomerPlan, CustomerSpend } from '@/shared/domain/customerRecords';
import type { Retailer } from '@/shared/domain/retailerRecords';
import type { SpendState } from '@/state/spend/types';
import { makeRetailer } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { ReadyToShop } from './ReadyToShop';

interface Given {
  isVarboAnywhere?: boolean;
  unlockActive?: boolean;
  country?: CountryCode;
  retailer?: Partial<Retailer>;
  spend?: Partial<SpendState>;
}

const pushable = { activeWallet: 'apple', canPushCard: true } as CardPushStatus;

async function show({
  isVarboAnywhere = false,
  unlockActive = false,
  country = CountryCode.GB,
  retailer,
  spend,
}: Given) {
  await render(<ReadyToShop isVarboAnywhere={isVarboAnywhere} unlockActive={unlockActive} />, {
    state: {
      app: { country },
      customer: {
        customerSpend: { currency: 'GBP', availableToSpend: 250, inStoreAvailable: true } as CustomerSpend,
        customerPlan: { exampleAmount: 80, firstInstalmentFraction: 0.25 } as CustomerPlan,
      },
      settings: { cardPushStatus: pushable },
      spend: {
        retailer: isVarboAnywhere ? undefined : makeRetailer(retailer),
        purchaseUnlockMethod: 'BNPL',
        purchaseUnlockChannel: 'ONLINE',
        ...spend,
      },
      spendPersist: { currentRetailer: isVarboAnywhere ? {} : { id: retailer?.id ?? 1 } },
    },
    answers: { 'other calls': { data: {} } },
  });
}

const product = (fee: number) => ({
  purchaseUnlockProduct: { name: 'Pay now', fees: { online: fee, instore: 0 } } as never,
});

test.each<[string, Given]>([
  ['Enable the Varbo card for Pay now to shop up to £250', { spend: product(0) }],
  ['+ £1.50 fee', { spend: product(1.5) }],
  ['Enable the Varbo card to shop up to £2,000', { spend: { purchaseUnlockMethod: 'NOW' } }],
  [
    "You're almost there, Let's add the Varbo card to your digital wallet",
    { spend: { purchaseUnlockChannel: 'INSTORE' } },
  ],
  ['Go shop up to £250', { unlockActive: true }],
  ['Go shop anywhere up to £250', { unlockActive: true, isVarboAnywhere: true }],
  ['As an Amazon Associate', { unlockActive: true, retailer: { companyName: 'AMAZON' } }],
  ['As an eBay partner', { unlockActive: true, retailer: { companyName: 'eBay UK' } }],
  ['purchase £80, your loan will be £80, split', { country: CountryCode.US }],
  ['Advisory Note', { retailer: { id: 576 } }],
  ['Sent within two days.', { retailer: { notices: { notice: 'Thank you!\n\nSent within two days.' } } }],
])('the customer reads "%s"', async (text, given) => {
  await show(given);
  expect(screen.getByText(text, { exact: false })).toBeOnTheScreen();
});

test('a note for the customers of one shop is not shown at another with a similar name', async () => {
  await show({ unlockActive: true, retailer: { companyName: 'Amazon Fresh' } });
  expect(screen.queryByText(/Associate/)).toBeNull();
});
