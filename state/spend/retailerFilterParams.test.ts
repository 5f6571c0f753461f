import { getSelectedRetailerFiltersParams } from './retailerFilterParams';

const filter = (value: string, checked: boolean) => ({ value, checked });

test.each([
  [
    [filter('lowerFees', true), filter('onlineDynamicRewards', false), filter('vouchers', true)],
    { lowerFees: true, vouchers: true },
  ],
  [[filter('lowerFees', false)], null],
  [undefined, null],
])('the filters %j become the query %j', (filters, params) => {
  expect(getSelectedRetailerFiltersParams(filters)).toEqual(params);
});
