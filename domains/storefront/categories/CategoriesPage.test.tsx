import { act, screen } from '@testing-library/react-native';
import { fetchRetailerCategories, fetchRetailers } from '@/state/retailer/actions';
import { render } from '@/testing/render';
import { CategoriesPage } from './CategoriesPage';

test('a category leads to its shops, but one with subcategories unfolds first', async () => {
  const categories = [
    { id: 1, name: 'Fashion', subcategories: [{ id: 2, name: 'Shoes' }] },
    { id: 3, name: 'Pets', subcategories: [] },
  ];
  const { user, dispatch, navigation, actions } = await render(<CategoriesPage />);
  await act(async () => dispatch(fetchRetailerCategories.error()));
  await user.press(screen.getByRole('button', { name: 'Try again' }));
  await act(async () => dispatch(fetchRetailerCategories.success(categories)));

  expect(screen.queryByRole('button', { name: 'Shoes' })).toBeNull();
  for (const name of ['Fashion', 'Shoes', 'See all Fashion', 'Pets']) {
    await user.press(screen.getByRole('button', { name }));
  }
  const opened = ['Shoes', 'Fashion', 'Pets'];
  expect(actions.filter(fetchRetailers.start.match).map(({ payload }) => payload.categoryName)).toEqual(
    opened,
  );
  expect(navigation.navigate.mock.calls).toEqual(
    opened.map((categoryName) => ['RetailerResults', { categoryName }]),
  );
});
