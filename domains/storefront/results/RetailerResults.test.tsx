import { act, screen } from '@testing-library/react-native';
import { MessageBridge } from '@/i18n/callConfig';
import { watchRetailerSagas } from '@/sagas/retailer/retailerSagas';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { fetchRetailers } from '@/state/retailer/actions';
import type { RetailersQuery } from '@/state/retailer/types';
import type { GivenAnswer, SentRequest } from '@/testing/backEndAnswers';
import { makeRetailer } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { RetailerResults } from './RetailerResults';

const PATH = '/customer-api/v2/retailers';

/** One shop on each of three pages. */
function answer({ query }: SentRequest): GivenAnswer {
  const number = Number(query.page ?? 1);
  const shop = makeRetailer({ id: number, companyName: `Shop ${number}` });
  return { data: { data: [shop], page: { number, totalPages: 3, totalElements: 3 } } };
}

const categories = [{ id: 1, name: 'Fashion', subcategories: [{ id: 2, name: 'Shoes' }] }];

async function open(params: RetailersQuery, answers = answer) {
  const screenWithTitle = (
    <MessageBridge>
      <RetailerResults />
    </MessageBridge>
  );
  const app = await render(screenWithTitle, {
    params,
    sagas: [watchRetailerSagas],
    answers: { [`GET ${PATH}`]: answers },
    state: { flags: { [BooleanFlag.RETAILER_PAGE_FILTER_PILLS]: true }, retailer: { categories } },
  });
  await act(async () => app.dispatch(fetchRetailers.start(params)));
  const asked = () =>
    app.requests.filter(({ query }) => query.sort).map(({ query: { include, limit, ...query } }) => query);
  return { ...app, asked };
}

test('the later pages are requested with everything that the link contains', async () => {
  const link = { ids: '1,2,3', sort: 'name', vouchers: true, 'lower-fees': false };
  const { asked } = await open(link);
  await screen.findByText('Shop 3');
  const query = { ids: '1,2,3', sort: 'name', vouchers: 'true' };
  expect(asked().slice(1)).toEqual([
    { ...query, page: '2' },
    { ...query, page: '3' },
  ]);
  expect(screen.queryByRole('button', { name: 'Vouchers' })).toBeNull();
});

test('a category can be narrowed by filters and to a subcategory, each time from the first page on', async () => {
  const { asked, user } = await open({ categoryName: 'Fashion' });
  const press = async (name: string) => {
    await user.press(await screen.findByRole('button', { name }));
    await screen.findByText('Shop 3');
  };
  await press('Lower fees');
  expect(screen.queryByRole('button', { name: 'Higher rewards' })).toBeNull();
  expect(screen.getByRole('heading', { name: 'Search results' })).toBeVisible();
  await press('Lower fees');
  await user.press(screen.getByRole('button', { name: 'Subcategories' }));
  await user.press(screen.getByRole('button', { name: 'Shoes' }));
  await press('Show brands');
  expect(screen.getByRole('heading', { name: 'Shoes' })).toBeVisible();
  await press('Shoes');
  expect(asked().filter(({ page }) => !page)).toEqual([
    { sort: 'popularity', 'category-names': 'Fashion' },
    { sort: 'popularity', 'category-names': 'Fashion', 'lower-fees': 'true' },
    { sort: 'popularity', 'category-names': 'Fashion' },
    { sort: 'popularity', 'category-names': 'Shoes' },
    { sort: 'popularity', 'category-names': 'Fashion' },
  ]);
});

test('a page that failed is asked for again, be it the first or a later one', async () => {
  const failing = new Set(['1', '2']);
  const { user } = await open({ vouchers: true }, (request) => {
    const { sort, page = '1' } = request.query;
    return sort && failing.delete(page) ? { status: 500 } : answer(request);
  });
  const tryAgain = async () => user.press(await screen.findByRole('button', { name: 'Try again' }));
  await tryAgain();
  await screen.findByText('Shop 1');
  await tryAgain();
  await screen.findByText('Shop 3');
});

test('a link to another list, followed while the screen is open, starts with its own filters only', async () => {
  const { user, route, rerender } = await open({ categoryName: 'Fashion' });
  await user.press(screen.getByRole('button', { name: 'Vouchers' }));
  route.params = { 'lower-fees': true };
  await rerender(<RetailerResults />);
  expect(screen.getByRole('button', { name: 'Lower fees' })).toBeSelected();
  expect(screen.getByRole('button', { name: 'Vouchers' })).not.toBeSelected();
});
