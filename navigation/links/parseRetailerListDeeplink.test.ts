import { createIntl } from 'react-intl';
import { callConfig } from '@/i18n/callConfig';
import { parseRetailerListDeeplink } from './parseRetailerListDeeplink';

callConfig.intl = createIntl({ locale: 'en' });

test.each([
  ['vouchers=true', { vouchers: true, title: 'Vouchers' }],
  ['vouchers=false', { vouchers: false, title: 'Search results' }],
  ['vouchers=true&lower-fees=true', { vouchers: true, 'lower-fees': true, title: 'Search results' }],
  ['vouchers=1&lower-fees=TRUE', { vouchers: true, 'lower-fees': true, title: 'Search results' }],
  ['categoryName=Home%20%26%20Garden', { categoryName: 'Home & Garden', title: 'Home & Garden' }],
  ['title=Summer%20deals&vouchers=true', { vouchers: true, title: 'Summer deals' }],
  ['page=2&title=', { page: 2, title: 'Search results' }],
  ['ids=1&ids=2&sort=newest#top', { ids: [1, 2], sort: 'newest', title: 'Search results' }],
  // Names and titles stay texts. If one is given twice, the first counts.
  ['categoryName=2024&categoryName=2025', { categoryName: '2024', title: '2024' }],
  ['title=true&title=false&vouchers=true', { vouchers: true, title: 'true' }],
  // A broken percent code doesn't spoil the link.
  ['categoryName=%E0%A4%A', { categoryName: expect.any(String), title: expect.any(String) }],
])('the query "%s" is read as filters and a title', (query, filters) => {
  expect(parseRetailerListDeeplink(`retailer_list?${query}`)).toEqual(filters);
});

test.each(['retailer_list', 'retailer_list?', 'retailer_list?vouchers', 'retailer_list?vouchers&page=2'])(
  'the link "%s" counts as one without filters',
  (link) => {
    expect(parseRetailerListDeeplink(link)).toBeUndefined();
  },
);
