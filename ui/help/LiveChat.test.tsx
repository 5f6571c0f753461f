import { screen } from '@testing-library/react-native';
import { defineMessages } from '@/i18n/defineMessages';
import { clearJournal, told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { openIntercomChat } from '@/state/customer/actions';
import { render } from '@/testing/render';
import { ExpandableBox } from '../layout/ExpandableBox';
import { LiveChat } from './LiveChat';

const messages = defineMessages({
  question: { id: 'kit.test.question', defaultMessage: 'How high is {param}?' },
  page: { id: 'kit.test.page', defaultMessage: 'Credit Limit' },
});

const helpHome = { screen_name: 'help_center_home', domain: 'retain', feature: 'help_center' };
const requested = [
  'help_center_home_live_chat',
  { ...helpHome, event_type: 'button_tap', button_text: 'Live Chat', legacy_event_name: 'support_requested' },
];

beforeAll(() => initMixpanel(undefined, 'token'));
beforeEach(clearJournal);

test.each([
  ['page', <LiveChat key="page" originPage="Credit Limit" question="" />, 'Credit Limit_page'],
  [
    'question',
    <ExpandableBox
      key="question"
      open
      liveChat
      title={messages.question}
      titleParam="my limit"
      trackingPageName={messages.page}
    />,
    'Credit Limit_How high is my limit?_page',
  ],
])('the live chat button opens the chat, and tells analytics its %s', async (_, element, from) => {
  const { user, actions } = await render(element);
  await user.press(await screen.findByRole('button', { name: 'Live Chat' }));
  expect(told('analytics', 'track').slice(-2)).toEqual([
    requested,
    ['support_requested', { origin: 'live_chat_button_clicked', screen: from }],
  ]);
  expect(actions).toContainEqual(openIntercomChat());
});

test('without the name of a page, the live chat button only calls its handler', async () => {
  const decide = jest.fn();
  const { user, actions } = await render(<LiveChat onLiveChatClick={decide} />);
  await user.press(screen.getByRole('button', { name: 'Live Chat' }));
  expect(told('analytics', 'track').at(-1)).toEqual(requested);
  expect(decide).toHaveBeenCalledTimes(1);
  expect(actions).toEqual([]);
});
