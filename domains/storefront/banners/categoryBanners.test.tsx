import { act, screen } from '@testing-library/react-native';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { fetchCategoryBanners } from '@/state/retailer/actions';
import { makeRetailer } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { CategoryBannerComponent } from './CategoryBannerComponent';
import { useCategoryBanners } from './useCategoryBanners';

const categories = [
  { id: 1, name: 'Fashion', subcategories: [{ id: 101, name: 'Shoes', hasBanners: true }] },
  { id: 2, name: 'Pets' },
];
const onRetailerPress = jest.fn();

function Banners({ of }: { of: string }) {
  const banners = useCategoryBanners(of);
  return banners && <CategoryBannerComponent {...banners} onRetailerPress={onRetailerPress} />;
}
const show = (of: string) =>
  render(<Banners of={of} />, {
    state: { retailer: { categories }, flags: { [BooleanFlag.SHOW_CATEGORY_TENANCY_RETAILERS]: true } },
  });
const row = () => screen.queryByTestId('category-tenancy-Shoes-retailers', { includeHiddenElements: true });

test('a press on a shop that is featured in a category starts a purchase there', async () => {
  const { user, actions, dispatch } = await show('SHOES');
  expect(actions).toEqual([fetchCategoryBanners.start(101)]);
  const retailer = makeRetailer({ storeType: 'both', departmentId: 3 });
  const banners = [{ retailer, imageUri: 'https://shop/banner.png' }];
  await act(async () => dispatch(fetchCategoryBanners.success({ categoryId: 101, banners })));
  await user.press(screen.getByRole('button', { name: 'Corner Shop' }));
  expect(onRetailerPress).toHaveBeenCalledWith(
    expect.objectContaining({ retailerId: 1, departmentId: 3, retailerStoreType: 'both' }),
  );
});

test.each([
  ['there are no banners', fetchCategoryBanners.success({ categoryId: 101, banners: [] })],
  ["the banners can't be fetched", fetchCategoryBanners.error({ message: 'No' })],
])('the row closes when %s', async (_, outcome) => {
  const { dispatch } = await show('Shoes');
  expect(row()).toBeVisible();
  await act(async () => dispatch(outcome));
  expect(row()).toHaveStyle({ height: 0, opacity: 0 });
});

test('a category without banners has no row', async () => {
  const { actions } = await show('Pets');
  expect(actions).toEqual([fetchCategoryBanners.start(2)]);
  expect(row()).toBeNull();
});
