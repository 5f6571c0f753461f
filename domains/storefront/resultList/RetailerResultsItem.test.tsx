import { screen } from '@testing-library/react-native';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { Currency } from '@/shared/domain/country';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import type { StoresEnum } from '@/state/customer/types';
import { render } from '@/testing/render';
import { RetailerTagType } from '../rows/RetailerTag';
import { RetailerResultsItem, type RetailerResultsItemProps } from './RetailerResultsItem';

const { FEE, VOUCHER, REWARDS } = RetailerTagType;
const all = { feeValue: 2.5, voucherValue: '10% off', rewardsValue: '5%' };

test.each<[string, Partial<RetailerResultsItemProps>, StoresEnum?]>([
  ['£2.50 fee/10% off', all],
  ['10% off/5% rewards', { ...all, tagOrder: [VOUCHER, REWARDS, FEE] }],
  ['£2.50 fee/5% rewards', { ...all, tagOrder: [REWARDS, FEE, VOUCHER] }],
  ['£2.50 fee/5% rewards', all, 'instore'],
  ['10% off/5% rewards', { ...all, showFee: false }],
  ['£2.50 fee', { ...all, voucherValue: undefined, showRewards: false }],
  ['No fees', { feeValue: 0 }],
  ['No fees', { feeValue: null }],
  ['', {}],
])('a row shows at most two tags: %s', async (tags, item, storefrontStore = 'online') => {
  await render(
    <RetailerResultsItem
      name="Corner Shop"
      onPress={jest.fn()}
      tracking={{ eventName: 'pressed', params: {} }}
      testIdPrefix="filtered"
      testIdSuffix="1-2"
      {...item}
    />,
    {
      state: {
        flags: { [BooleanFlag.VOUCHERS]: true },
        customer: { storefrontStore, customerSpend: { currency: Currency.GBP } as CustomerSpend },
      },
    },
  );
  expect(screen.getByTestId('filtered-tags-row-1-2')).toHaveTextContent(tags.replaceAll('/', ''));
});
