import { screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { AccessibilityInfo } from 'react-native';
import { clearJournal, told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { render } from '@/testing/render';
import { FormattedMessage } from './FormattedMessage';
import { LegacyStyledText } from './LegacyStyledText';
import { StyledText } from './StyledText';

beforeAll(() => initMixpanel(undefined, 'token'));
beforeEach(clearJournal);

const greeting = 'Hi';
const body = { fontSize: 16, lineHeight: 22, fontFamily: 'circular-book', color: '#222222' };

test.each<[string, { element: ReactElement; style: object }]>([
  ['is a slate body text by default', { element: <StyledText>{greeting}</StyledText>, style: body }],
  [
    'has one italic face for all variants',
    {
      element: (
        <StyledText type="BodyBold" fontStyle="italic">
          {greeting}
        </StyledText>
      ),
      style: { ...body, fontFamily: 'circular-book-italic' },
    },
  ],
  [
    'lets the more precise of two props win',
    {
      element: (
        <StyledText center textAlign="right" mt="s" style={{ marginTop: 1 }}>
          {greeting}
        </StyledText>
      ),
      style: { textAlign: 'right', marginTop: 1 },
    },
  ],
  [
    'of the older screens takes the colour of its notice',
    {
      element: (
        <LegacyStyledText variant="error" color="primary" mb="s" mt={4}>
          {greeting}
        </LegacyStyledText>
      ),
      style: { fontSize: 15, color: '#B71C1C', marginBottom: 12, marginTop: 4 },
    },
  ],
  [
    'of the older screens takes any colour',
    {
      element: (
        <LegacyStyledText color="#123456" size={30} fontFamily="circular-medium">
          {greeting}
        </LegacyStyledText>
      ),
      style: { fontSize: 30, color: '#123456', fontFamily: 'circular-medium' },
    },
  ],
])('a text %s', async (_rule, { element, style }) => {
  await render(element);
  expect(screen.getByText(greeting)).toHaveStyle(style);
});

test('a tap on a text is reported before its handler runs', async () => {
  const onPress = jest.fn(() => expect(told('analytics', 'track')).toHaveLength(2));
  const { user } = await render(
    <StyledText testID="more" trackingContext="ecj" onPress={onPress}>
      More
    </StyledText>,
  );
  await user.press(screen.getByText('More'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(told('analytics', 'track')).toEqual([
    ['button_clicked', { id: 'more' }],
    ['ecj_button_clicked', { id: 'more' }],
  ]);
});

test('a link within a sentence takes its own taps', async () => {
  const onSentence = jest.fn();
  const onLink = jest.fn();
  const link = { id: 'kit.test.terms', defaultMessage: 'the terms' };
  const sentence = { id: 'kit.test.agree', defaultMessage: 'I agree to {terms}.' };
  const { user } = await render(
    <FormattedMessage
      {...sentence}
      onPress={onSentence}
      values={{ terms: <FormattedMessage {...link} onPress={onLink} /> }}
    />,
  );
  await user.press(screen.getByText('the terms'));
  expect(onLink).toHaveBeenCalledTimes(1);
  expect(onSentence).not.toHaveBeenCalled();
  await user.press(screen.getByText('I agree to the terms.'));
  expect(onSentence).toHaveBeenCalledTimes(1);
});

test("a phone's screen reader reads an alert out, but only once if several fields show the same one", async () => {
  const say = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mockClear();
  await render(
    <>
      <StyledText>Name</StyledText>
      <StyledText role="alert">Too short</StyledText>
      <StyledText role="alert">Too short</StyledText>
    </>,
  );
  await waitFor(() => expect(say.mock.calls.map(([text]) => text)).toEqual(['Too short']));
});
