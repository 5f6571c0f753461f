import { screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { clearJournal, told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { initDD } from '@/services/logging';
import { render } from '@/testing/render';
import { StyledText } from '../text/StyledText';
import { SelectableBox } from './SelectableBox';

beforeAll(async () => {
  await initMixpanel(undefined, 'token');
  await initDD({ clientToken: 'token', environmentName: 'test', rumAppId: 'app' });
});
beforeEach(clearJournal);

const clicked = ['button_clicked', { id: 'card', buttonType: 'selectable-box' }];
const inContext = ['ecj_button_pressed', { id: 'card' }];
const option = { event_name: 'location', values_selected: 'online' };
const chosen = {
  id: 'card',
  event_type: 'option_select',
  option_category: 'single',
  option_ui_type: 'radio_button',
  values_selected: 'online',
};

test.each<[string, ComponentProps<typeof SelectableBox>, unknown[]]>([
  ['without tracking props', {}, [clicked]],
  ['in a context', { trackingContext: 'ecj' }, [inContext, clicked, inContext]],
  [
    'that is an option',
    { trackingProperties: { ...option, type: 'single_radio' } },
    [
      ['location', chosen],
      ['location', chosen],
    ],
  ],
  ['without analytics', { tracking: false, trackingContext: 'ecj' }, []],
])(
  'a press on a box %s is reported when the finger goes down and when it is lifted',
  async (_kind, props, events) => {
    const onPress = jest.fn();
    const { user } = await render(<SelectableBox testID="card" onPress={onPress} {...props} />);
    await user.press(screen.getByTestId('card'));
    expect(onPress).toHaveBeenCalledWith();
    expect(told('analytics', 'track')).toEqual(events);
    expect(told('remoteLogging', 'addAction')).toHaveLength(2);
  },
);

test('a box with `onPressIn` acts as soon as it is touched', async () => {
  const onPressIn = jest.fn();
  const { user } = await render(
    <SelectableBox onPressIn={onPressIn}>
      <StyledText>7</StyledText>
    </SelectableBox>,
  );
  await user.press(screen.getByText('7'));
  expect(onPressIn).toHaveBeenCalledWith();
});

test('a box that is disabled or has no handler takes no press and reports none', async () => {
  const onPress = jest.fn();
  const { user } = await render(
    <>
      <SelectableBox testID="disabled" disabled onPress={onPress} />
      <SelectableBox testID="plain" />
    </>,
  );
  await user.press(screen.getByTestId('disabled'));
  await user.press(screen.getByTestId('plain'));
  expect(onPress).not.toHaveBeenCalled();
  expect(told('remoteLogging', 'addAction')).toEqual([]);
  expect(screen.getAllByRole('button')).toHaveLength(1);
});
