import { screen } from '@testing-library/react-native';
import { clearJournal, told } from '@/platform/journal';
import * as links from '@/shared/device/openLink';
import { CountryCode } from '@/shared/domain/country';
import { render } from '@/testing/render';
import { IneligibleScreen } from './IneligibleScreen';

const openLink = jest.spyOn(links, 'openLink').mockImplementation();

test.each([
  [CountryCode.US, /Who-isn-t-eligible/, /^mailto:/, 0],
  [CountryCode.GB, undefined, /^http/, 1],
  [CountryCode.IE, /^http/, /^http/, 0],
])('country %s: links lead to the rules and to support', async (country, page, support, articles) => {
  openLink.mockClear();
  clearJournal();
  const { user } = await render(<IneligibleScreen />, {
    state: { app: { country } },
  });
  await user.press(screen.getByText('eligibility requirements'));
  await user.press(screen.getByRole('button', { name: 'Contact Support' }));
  const opened = openLink.mock.calls.map(([address]) => address);
  expect(opened).toEqual(
    [page, support].filter(Boolean).map((each) => expect.stringMatching(each as RegExp)),
  );
  expect(told('liveChat', 'presentArticle')).toHaveLength(articles);
});
