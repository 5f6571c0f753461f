import { screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { clearJournal, told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { initDD } from '@/services/logging';
import { render } from '@/testing/render';
import { AnimatedSwitch } from './AnimatedSwitch';
import { Button } from './Button';
import { PillButton } from './PillButton';
import { RadioButton } from './RadioButton';
import { Toggle } from './Toggle';
import { TouchableIcon } from './TouchableIcon';

beforeAll(async () => {
  await initMixpanel(undefined, 'token');
  await initDD({ clientToken: 'token', environmentName: 'test', rumAppId: 'app' });
});
beforeEach(clearJournal);

const pay = { id: 'pay', label: 'Pay', button_text: 'Pay' };
const message = { id: 'kit.test.pay', defaultMessage: 'Pay' };
const icon = { id: 'info', buttonType: 'icon', event_type: 'button_tap' };
const agree = { id: 'agree', checked: false, buttonType: 'radio-button' };

interface Case {
  element: ReactElement<{ testID: string }>;
  events: unknown[][];
}

test.each<[string, Case]>([
  ['a button', { element: <Button testID="pay" title={message} />, events: [['button_clicked', pay]] }],
  [
    'a button in a context',
    {
      element: <Button testID="pay" title="Pay" trackingContext="ecj" />,
      events: [
        ['button_clicked', pay],
        ['ecj_button_pressed', pay],
      ],
    },
  ],
  [
    'a button with an event of its own',
    {
      element: <Button testID="pay" title="Pay" trackingProperties={{ event_name: 'paid', label: 'mine' }} />,
      events: [['paid', { ...pay, label: 'mine', event_type: 'button_tap' }]],
    },
  ],
  [
    'a button whose own event has no name',
    {
      element: <Button testID="pay" title="Pay" trackingProperties={{ screen_name: 'home' }} />,
      events: [],
    },
  ],
  [
    'a button that is not tracked',
    { element: <Button testID="pay" title="Pay" tracking={false} />, events: [] },
  ],
  [
    'a toggle',
    {
      element: <Toggle testID="sms" value={false} onValueChange={() => {}} />,
      events: [['button_clicked', { id: 'sms', value: true, buttonType: 'toggle-button' }]],
    },
  ],
  [
    'a switch',
    {
      element: <AnimatedSwitch testID="weekly" value onValueChange={() => {}} />,
      events: [['button_clicked', { id: 'weekly', value: false, buttonType: 'toggle-button' }]],
    },
  ],
  [
    'an icon',
    {
      element: <TouchableIcon accessibilityLabel="Info" testID="info" iconName="Info" colorMode="light" />,
      events: [['button_clicked', icon]],
    },
  ],
  [
    'a pill',
    {
      element: <PillButton testID="all" title="All" onPress={() => {}} />,
      events: [['button_clicked', { id: 'all', label: 'All', buttonType: 'pill-button' }]],
    },
  ],
  [
    'a radio button in a context',
    {
      element: <RadioButton testID="agree" onChange={() => {}} trackingContext="terms" />,
      events: [
        ['button_clicked', agree],
        ['terms_checkbox_selected', agree],
      ],
    },
  ],
])('a tap on %s is logged, and sends its events if it has any', async (_control, { element, events }) => {
  const { user } = await render(element);
  const { testID } = element.props;
  await user.press(screen.getByTestId(testID));
  expect(told('analytics', 'track')).toEqual(events);
  expect(told('remoteLogging', 'addAction')).toEqual([['tap', testID, expect.anything()]]);
});

test('a toggle and a radio button report a tap, but change only when their owner passes the new value', async () => {
  const onValueChange = jest.fn();
  const onChange = jest.fn();
  const { user } = await render(
    <>
      <Toggle value onValueChange={onValueChange} />
      <RadioButton checked onChange={onChange} />
    </>,
  );
  await user.press(screen.getByRole('switch'));
  await user.press(screen.getByRole('checkbox'));
  expect(onValueChange).toHaveBeenCalledWith(false);
  expect(onChange).toHaveBeenCalledWith(false);
  expect(screen.getByRole('switch')).toBeChecked();
  expect(screen.getByRole('checkbox')).toBeChecked();
});

test('disabled controls take no taps and report none', async () => {
  const onTap = jest.fn();
  const { user } = await render(
    <>
      <Button title="Pay" disabled onPress={onTap} />
      <Toggle value disabled onValueChange={onTap} />
      <AnimatedSwitch value disabled onValueChange={onTap} />
      <RadioButton disabled onChange={onTap} />
      <TouchableIcon accessibilityLabel="Info" iconName="Info" colorMode="light" disabled onPress={onTap} />
    </>,
  );
  for (const id of ['button', 'toggle-switch', 'animated-switch-true', 'radio-button', 'touchable-icon']) {
    await user.press(screen.getByTestId(id));
  }
  expect(onTap).not.toHaveBeenCalled();
  expect(told('analytics', 'track')).toEqual([]);
});

test('a button that is disabled while a finger rests on it isn’t pressed', async () => {
  const onPress = jest.fn();
  const { user, rerender } = await render(<Button title="Pay" onPress={onPress} />);
  const press = user.longPress(screen.getByRole('button'), { duration: 200 });
  await rerender(<Button title="Pay" onPress={onPress} disabled />);
  await press;
  expect(onPress).not.toHaveBeenCalled();
});

test('a busy button hides its label, but screen readers still name it and it can be pressed', async () => {
  const onPress = jest.fn();
  const { user } = await render(<Button title="Pay" activity onPress={onPress} />);
  expect(screen.queryByText('Pay')).toBeNull();
  await user.press(screen.getByRole('button', { name: 'Pay', busy: true }));
  expect(onPress).toHaveBeenCalled();
});
