import { screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { mixpanelTrack } from '@/services/analytics';
import { render } from '@/testing/render';
import { HtmlText } from './HtmlText';

jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics'),
  mixpanelTrack: jest.fn(),
}));
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);

test('each piece of a text is a block, and elements that are not listed are left out', async () => {
  await render(
    <HtmlText
      html={`<p>Fish &amp; chips <strong>today</strong>\n</p><div>Hidden <p>too</p></div><!-- note -->`}
    />,
  );
  expect(screen.getAllByText(/./).map((text) => text.props.children)).toEqual(['Fish & chips', 'today']);
});

test('a link opens its address', async () => {
  const { user } = await render(
    <HtmlText html='<a href="https://shop.example">Book ahead <em>now</em></a><a>No address</a>' />,
  );
  await user.press(screen.getByRole('link', { name: 'Book ahead' }));
  expect(openURL).toHaveBeenCalledWith('https://shop.example');
  expect(mixpanelTrack).toHaveBeenCalledWith('Bicester Village: Book ahead');
  expect(screen.getByRole('link', { name: 'No address' })).toBeDisabled();
});
