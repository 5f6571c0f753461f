import { act, screen } from '@testing-library/react-native';
import { watchRetailerSagas } from '@/sagas/retailer/retailerSagas';
import { makeRetailer } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { FilteredRetailers } from './FilteredRetailers';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('when the filters change, the old results disappear, even if the new ones fail to load', async () => {
  const page = { number: 1, totalPages: 1, totalElements: 1 };
  let fails = true;
  const { user, navigation, requests } = await render(<FilteredRetailers />, {
    sagas: [watchRetailerSagas],
    answers: {
      'GET /customer-api/v2/retailers/filtered': () => {
        if (fails) return { status: 500 };
        return { data: { data: [makeRetailer({ companyName: 'Fee-free Shop' })], page } };
      },
    },
    state: {
      customer: {
        retailerFilters: [
          { value: 'vouchers', checked: true },
          { value: 'onlineDynamicRewards', checked: false },
          { value: 'lowerFees', checked: true },
        ],
      },
      retailer: { filteredRetailers: [makeRetailer()], filteredRetailersPageInfo: page },
    },
  });
  const press = (name: string) => user.press(screen.getByRole('button', { name }));
  expect(screen.getByText('Corner Shop')).toBeVisible();
  await press('Voucher codes');
  // The second of two quick taps hits the label that has taken the first one's place.
  await press('Lower fees');
  expect(navigation.goBack).not.toHaveBeenCalled();
  expect(screen.queryByText('Corner Shop')).toBeNull();
  await act(async () => jest.advanceTimersByTime(300));
  fails = false;
  await press('Try again');
  expect(screen.getByText('Fee-free Shop')).toBeVisible();
  expect(requests.at(-1)?.query).toEqual({ lowerFees: 'true', limit: '20', page: '1' });

  await press('Lower fees');
  expect(navigation.goBack).toHaveBeenCalled();
});
