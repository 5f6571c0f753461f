import { screen } from '@testing-library/react-native';
import { render } from '@/testing/render';
import { StyledFormattedDate } from './StyledFormattedDate';

test.each([
  ['en-GB', '05/03/2026'],
  ['en-US', '03/05/2026'],
] as const)('in %s the fifth of March reads %s', async (locale, text) => {
  const date = <StyledFormattedDate value={new Date(2026, 2, 5)} year="numeric" />;
  await render(date, { state: { app: { locale } } });
  expect(screen.getByText(text)).toBeTruthy();
});
