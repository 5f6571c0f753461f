import { act, screen } from '@testing-library/react-native';
import { watchRetailerSagas } from '@/sagas/retailer/retailerSagas';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { Retailer } from '@/shared/domain/retailerRecords';
import type { SentRequest } from '@/testing/backEndAnswers';
import { makeRetailer } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { SearchRetailersScreen } from './SearchRetailersScreen';

const SEARCH = 'GET /customer-api/retailers';
const RECOMMENDATIONS = 'GET /customer-api/v2/retailers/recommendations';

const shops = (...names: string[]) =>
  names.map((companyName, index) => makeRetailer({ id: index + 1, companyName }));

async function open(answers: Record<string, Retailer[]> = {}, { retailer = {}, suggestedAfter = 500 } = {}) {
  const app = await render(<SearchRetailersScreen />, {
    sagas: [watchRetailerSagas],
    answers: {
      [SEARCH]: ({ query }: SentRequest) => {
        const list = answers[query.search ?? ''];
        const betterDeals = list?.length ? [makeRetailer({ id: 8, companyName: 'Generous Shop' })] : [];
        return list ? { data: { data: { list, betterDeals } } } : { status: 500 };
      },
      [RECOMMENDATIONS]: () =>
        new Promise((resolve) =>
          setTimeout(resolve, suggestedAfter, { data: [{ id: 9, companyName: 'Fee-free Shop' }] }),
        ),
      'POST /customer-api/retailers/dynamic-groups': { data: {} },
    },
    state: { flags: { [BooleanFlag.SEARCH_RECOMMENDATIONS]: true }, retailer },
  });
  const pause = () => act(async () => jest.advanceTimersByTime(1000));
  return {
    ...app,
    pause,
    type: (text: string) => app.user.type(screen.getByTestId('search-input'), text),
    searched: () => app.requests.filter(({ path }) => SEARCH.endsWith(path)).map(({ query }) => query.search),
  };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('what is typed is searched for at most once in a second', async () => {
  const { type, pause, searched } = await open({ stri: [], strid: shops('Stridewell') });
  await type('stri');
  expect(searched()).toEqual([]);
  await pause();
  expect(screen.getByText(/^We can't find stri /)).toBeVisible();
  await pause();
  await type('d');
  expect(searched()).toEqual(['stri', 'strid']);
  expect(screen.getByText('Stridewell')).toBeVisible();
});

test('shops of an earlier visit stay hidden, and a failed search does not say that no shop was found', async () => {
  const searchRetailers = { list: shops('Stridewell'), betterDeals: [] };
  const { type, pause, user } = await open({ sa: shops('Saffron Row') }, { retailer: { searchRetailers } });
  await pause();
  await type('s');
  expect(screen.queryByText('Stridewell')).toBeNull();
  await pause();
  await type('t');
  await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByText('Stridewell')).toBeNull();
  expect(screen.queryByText(/^We can't find/)).toBeNull();
  await pause();
  await user.clear(screen.getByTestId('search-input'));
  await type('sa');
  await pause();
  expect(screen.getByText('Saffron Row')).toBeVisible();
});

test('a single match, alone or with its gift card, brings suggestions, and the shop opened is remembered', async () => {
  const list = shops('Bazaarly Gift Card', 'Bazaarly');
  const { type, pause, user, requests, navigation } = await open({ bazaarly: list });
  await type('bazaarly');
  await pause();
  expect(requests.find(({ path }) => RECOMMENDATIONS.endsWith(path))?.query.retailerIds).toBe('1');
  // The suggestions come above this shop, and mustn't push it away.
  expect(screen.queryByText('Generous Shop')).toBeNull();
  await pause();
  expect(screen.getByText('Generous Shop')).toBeVisible();
  await user.press(screen.getAllByRole('button', { name: /^Fee-free Shop/ })[0] as never);
  expect(navigation.goBack).toHaveBeenCalled();
  expect(navigation.navigate).toHaveBeenCalledWith('ECJStack', {
    screen: 'RetailerAnywhere',
    params: { retailerId: 9, isVarboAnywhere: false, storefront: 'online' },
  });
  expect(requests.at(-1)?.body).toEqual([{ type: 'SEARCHED', params: { retailerIds: [9] } }]);
});

test('suggestions that take too long neither hold back other shops nor push them away later', async () => {
  const { type, pause } = await open({ bazaarly: shops('Bazaarly') }, { suggestedAfter: 5000 });
  await type('bazaarly');
  for (let second = 0; second < 4; second++) await pause();
  expect(screen.getByText('Generous Shop')).toBeVisible();
  for (let second = 0; second < 4; second++) await pause();
  expect(screen.queryByText('Fee-free Shop')).toBeNull();
});
