import { screen } from '@testing-library/react-native';
import { makeMutable } from 'react-native-reanimated';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { StorefrontGroup } from '@/shared/domain/retailerRecords';
import { StoresEnum } from '@/state/customer/types';
import { makeRetailer } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { RetailerTrending } from './RetailerTrending';

const daily: StorefrontGroup = {
  groupType: 'TRENDING_DAILY',
  retailerList: [
    makeRetailer({
      companyName: 'The Long Name of a Shop',
      fees: { instore: 2 },
      dynamicRewards: { online: { type: 'AMOUNT', amount: 5 } },
      voucher: { value: '10%', description: 'Ten per cent off everything today' },
    }),
  ],
};
const weekly: StorefrontGroup = {
  groupType: 'TRENDING_WEEKLY',
  retailerList: [makeRetailer({ companyName: 'Weekly Shop' })],
};

const show = (storefrontGroups: StorefrontGroup[], currentStore: StoresEnum = StoresEnum.ONLINE) =>
  render(
    <RetailerTrending
      group={daily}
      groupIndex={3}
      currentStore={currentStore}
      onRetailerPress={jest.fn()}
      timeout={makeMutable(0)}
    />,
    { state: { retailer: { storefrontGroups }, flags: { [BooleanFlag.VOUCHERS]: true } } },
  );

test("a switch leads from today's shops to this week's, where there are both", async () => {
  const { user, unmount } = await show([daily, weekly]);
  expect(screen.queryByText('Weekly Shop')).toBeNull();
  await user.press(screen.getByRole('switch', { name: 'Weekly', checked: false }));
  expect(screen.getByText('Weekly Shop')).toBeVisible();
  expect(screen.getByRole('switch', { name: 'Weekly', checked: true })).toBeVisible();
  await unmount();

  await show([weekly]);
  expect(screen.getByText('Weekly Shop')).toBeVisible();
  expect(screen.queryByRole('switch')).toBeNull();
});

test('a shop shows what it offers in the current tab, and long texts are shortened', async () => {
  const { unmount } = await show([daily]);
  for (const text of ['The Long Name o...', 'No fee', '£5 rewards', 'Ten per cent off every...']) {
    expect(screen.getByText(text)).toBeVisible();
  }
  await unmount();

  await show([daily], StoresEnum.INSTORE);
  expect(screen.getByTestId('trending-retailer-description')).toHaveTextContent('');
});
