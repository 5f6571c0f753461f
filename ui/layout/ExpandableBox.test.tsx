import { screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Linking } from 'react-native';
import { defineMessages } from '@/i18n/defineMessages';
import { clearJournal, told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { render } from '@/testing/render';
import { type ContentBlock, ListType } from './contentBlock';
import { ExpandableBox } from './ExpandableBox';

const messages = defineMessages({
  title: { id: 'kit.test.title', defaultMessage: 'How does {param} work?' },
  page: { id: 'kit.test.page', defaultMessage: 'Credit Limit' },
  item: { id: 'kit.test.item', defaultMessage: 'With {param}' },
});
const items = ['care', 'love'].map((param) => ({ message: messages.item, param }));
const blocks: ContentBlock[] = [
  { type: ListType.OL, messages: items },
  { type: ListType.UL, messages: items },
  { message: messages.item, param: 'patience' },
  { type: ListType.LINK, message: messages.page },
];

function Panel({ isOpen = false }) {
  const [open, setOpen] = useState(isOpen);
  return (
    <ExpandableBox
      title={messages.title}
      titleParam="Snooze"
      open={open}
      onArrowPress={() => setOpen(!open)}
      numberOfItems={3}
      trackingPageName={messages.page}
      paragraphs={blocks}
    />
  );
}

test('an expandable box reports each press, and shows the number of its items while it is closed', async () => {
  await initMixpanel(undefined, 'token');
  clearJournal();
  const { user } = await render(<Panel />);
  const title = () => screen.getByRole('button', { name: /How does Snooze work/ });
  expect(screen.getByText('(3)')).toBeTruthy();
  await user.press(title());
  expect(title()).toBeExpanded();
  expect(screen.queryByText('(3)')).toBeNull();
  await user.press(title());
  const press = [
    'expandable_panel_expanded',
    { originPage: 'credit_limit_page', question: 'how_does_snooze_work?' },
  ];
  expect(told('analytics', 'track')).toEqual([press, press]);
});

test('a text that is described as data is drawn block by block', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  const { user } = await render(<Panel isOpen />);
  const texts = screen.getAllByText(/^(\d\.|•|With .*)$/).map((text) => text.props.children);
  expect(texts.join(' ')).toBe('1. With care 2. With love • With care • With love With patience');
  await user.press(screen.getByText('Credit Limit'));
  expect(openURL).toHaveBeenCalledWith(expect.stringContaining('/terms-of-use/'));
});
