import { act, screen } from '@testing-library/react-native';
import { told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { fetchDynamicGroups } from '@/state/retailer/actions';
import { makeRetailer } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { InView } from '../inView';
import { RetailerShuffle } from './RetailerShuffle';

/** The first shop has no name. */
const shops = (count: number) =>
  Array.from({ length: count }, (_, id) => makeRetailer({ id, companyName: id ? `Shop ${id}` : undefined }));
const block = (isInView = true) => (
  <InView value={isInView}>
    <RetailerShuffle onRetailerPress={jest.fn()} />
  </InView>
);
const show = (count: number, isInView?: boolean) =>
  render(block(isInView), { state: { retailer: { recommendedRetailers: shops(count) } } });
const shown = () => screen.queryAllByTestId(/_retailer_block$/).map(({ props }) => props.accessibilityLabel);

test.each([
  [4, 0, false],
  [5, 4, false],
  [8, 4, false],
  [9, 8, true],
])('of %i recommended shops %i are shown', async (count, tiles, canShuffle) => {
  await show(count);
  expect(shown()).toHaveLength(tiles);
  expect(screen.queryAllByRole('button', { name: 'Shuffle' })).toHaveLength(canShuffle ? 1 : 0);
});

test('a shuffle brings other shops to the front, until there are new recommendations', async () => {
  const { user, dispatch } = await show(12);
  let lot = 12;
  jest.spyOn(Math, 'random').mockImplementation(() => --lot);
  await user.press(screen.getByRole('button', { name: 'Shuffle' }));
  expect(shown()).toEqual([11, 10, 9, 8, 7, 6, 5, 4].map((id) => `Shop ${id}`));

  await act(async () => dispatch(fetchDynamicGroups.success({ RECOMMENDED: shops(5) })));
  expect(shown()).toEqual([undefined, 'Shop 1', 'Shop 2', 'Shop 3']);
});

test('analytics learns when recommendations come into view, and when the customer comes back to them', async () => {
  await initMixpanel(undefined, 'token');
  const reports = () =>
    told('analytics', 'track').filter(([name]) => name === 'storefront_recommended_retailers_shown').length;
  const { rerender, leave, navigation } = await show(5, false);
  expect(reports()).toBe(0);
  await rerender(block());
  await rerender(block(false));
  await rerender(block());
  expect(reports()).toBe(2);
  await leave();
  expect(reports()).toBe(2);
  navigation.isFocused.mockReturnValue(true);
  await rerender(block());
  expect(reports()).toBe(3);
});
