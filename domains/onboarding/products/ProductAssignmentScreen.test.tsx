import { fireEvent, screen } from '@testing-library/react-native';
import { clearJournal, told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { CountryCode } from '@/shared/domain/country';
import type { SignUpProduct } from '@/state/signUp/types';
import { render } from '@/testing/render';
import { ProductAssignmentScreen } from './ProductAssignmentScreen';

const open = (product: SignUpProduct, country: CountryCode = CountryCode.GB) =>
  render(<ProductAssignmentScreen />, { state: { signUp: { product }, app: { country } } });

beforeAll(() => initMixpanel(undefined, 'token'));

const UPGRADE = 'Great news. You qualify for Varbo Keystone which has a lower APR of 22.6%.';
const DOWNGRADE = /^We can’t offer you Varbo Keystone right now/;

test.each([
  ['varbo-sprout', undefined, undefined],
  ['varbo-sprout', 'varbo-sprout', undefined],
  ['varbo-sprout', 'varbo-keystone', DOWNGRADE],
  ['varbo-keystone', 'varbo-sprout', UPGRADE],
  ['varbo-summit', 'varbo-keystone', undefined],
  ['varbo-summit', 'varbo-summit', UPGRADE],
])('the text compares %s with the advertised %s', async (productLineCode, utmProductLineName, subtitle) => {
  await open({ productLineCode, utmProductLineName });
  const isSprout = productLineCode === 'varbo-sprout';
  expect(screen.getByTestId('product-title')).toHaveTextContent(
    isSprout ? 'You’re eligible for Varbo Sprout!' : 'Welcome to Varbo Keystone!',
  );
  if (subtitle) expect(screen.getByText(subtitle)).toBeVisible();
  else expect(screen.queryByText(/qualify for/)).toBeNull();
});

test('until the currency of the customer is known, amounts are in the currency of the country', async () => {
  await open({ productLineCode: 'varbo-sprout' }, CountryCode.IE);
  expect(screen.getByText('Credit limit from €50-€1000')).toBeVisible();
  expect(screen.getByText(/totalling €230.00, with Transaction Fees of €4.77/)).toBeVisible();
});

test.each([
  ['once the page has been read to its end', 900],
  ['at once if the whole page fits on the screen', 500],
])('the customer can go on %s', async (_, contentHeight) => {
  const { navigation, user } = await open({ productLineCode: 'varbo-keystone' });
  const page = screen.getByTestId('product-page');
  await fireEvent(page, 'layout', { nativeEvent: { layout: { height: 500 } } });
  await fireEvent(page, 'contentSizeChange', 390, contentHeight);
  if (contentHeight > 500) {
    expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
    await fireEvent.scroll(page, { nativeEvent: { contentOffset: { y: 400 } } });
  }
  clearJournal();
  await user.press(screen.getByRole('button', { name: 'Continue' }));
  const events = told('analytics', 'track').map(([name]) => name);
  expect(events).toEqual(['button_clicked', 'product_assign_continue']);
  expect(navigation.navigate).toHaveBeenCalledWith('CreditSuccess');
});
