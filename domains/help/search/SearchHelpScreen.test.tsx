import { act, screen } from '@testing-library/react-native';
import { clearJournal, told } from '@/platform/journal';
import { type HelpArticle, liveChat } from '@/platform/liveChat';
import { watchCustomerSagas } from '@/sagas/customer/customerSagas';
import { initMixpanel } from '@/services/analytics';
import { render } from '@/testing/render';
import { SearchHelpScreen } from './SearchHelpScreen';

const card: HelpArticle = { id: '7', title: 'Activating your card', summary: '' };
const search = jest.spyOn(liveChat, 'searchHelpCenter');

async function openSearch() {
  const app = await render(<SearchHelpScreen />, { sagas: [watchCustomerSagas] });
  const type = (text: string) => app.user.type(screen.getByTestId('search-input'), text);
  return { ...app, type };
}

beforeAll(() => initMixpanel(undefined, 'token'));
beforeEach(() => {
  clearJournal();
  search.mockReset();
});

test('a found article opens, and a late answer is ignored once the field has been cleared', async () => {
  const { user, type } = await openSearch();
  search.mockResolvedValueOnce([card]);
  await type('car');
  await user.press(await screen.findByText(card.title));
  expect(told('liveChat', 'presentArticle')).toEqual([['7']]);
  expect(told('analytics', 'track')).toContainEqual(['help_page_search', { searchPhrase: 'car' }]);

  let answer = (_: HelpArticle[]) => {};
  search.mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  await type('d');
  expect(screen.getByTestId('help-search-skeleton', { includeHiddenElements: true })).toBeTruthy();
  await user.clear(screen.getByTestId('search-input'));
  await act(async () => answer([card]));
  expect(screen.getByText('Top searches')).toBeTruthy();
  expect(screen.queryByText(card.title)).toBeNull();
});

test('a tap on a top search runs it, and a failed search can be tried again', async () => {
  const { user } = await openSearch();
  search.mockRejectedValueOnce(new Error('No network')).mockResolvedValueOnce([]);
  await user.press(screen.getByText('Close account'));
  expect(await screen.findByText('Oops, something went wrong')).toBeTruthy();
  await user.press(screen.getByText('Try again'));
  expect(await screen.findByText('No related articles found')).toBeTruthy();
  expect(search.mock.calls).toEqual([['Close account'], ['Close account']]);
});
