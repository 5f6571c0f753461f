import { screen } from '@testing-library/react-native';
import { CountryCode } from '@/shared/domain/country';
import { render } from '@/testing/render';
import { DeclineNotificationScreen } from './DeclineNotificationScreen';

test.each([
  [undefined, "You've missed a payment"],
  [1, "You've missed a payment"],
  [3, "You've missed 3 payments"],
])('when the number of missed payments is %s, the title is "%s"', async (overdueInstalmentsCount, title) => {
  await render(<DeclineNotificationScreen />, {
    params: { declineType: 'OverdueInstalment', overdueInstalmentsCount },
  });
  expect(screen.getByRole('heading')).toHaveTextContent(title);
});

test.each([
  ['LimitMonthly', CountryCode.GB, '£5,000'],
  ['LimitDaily', CountryCode.IE, '€2,000'],
  ['LimitTransaction', CountryCode.US, '$2,000'],
])('for a %s decline the limit is in the currency of country %s: %s', async (declineType, country, limit) => {
  await render(<DeclineNotificationScreen />, { params: { declineType }, state: { app: { country } } });
  expect(screen.getByText(limit)).toBeVisible();
});
