import { screen } from '@testing-library/react-native';
import { clearJournal, told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { render } from '@/testing/render';
import { AppButton } from './AppButton';

beforeAll(() => initMixpanel(undefined, 'token'));

test.each([
  ['ready', {}, 1],
  ['disabled', { disabled: true }, 0],
  ['loading', { loading: true }, 0],
])(
  'on a button that is %s (%j) a tap is reported with its whole label and carried out %d times',
  async (_, state, taps) => {
    clearJournal();
    const onPress = jest.fn(() => expect(told('analytics', 'track')).toHaveLength(1));
    const { user } = await render(
      <AppButton primary testID="pay" onPress={onPress} {...state}>
        {['Pay ', '£5']}
      </AppButton>,
    );
    await user.press(screen.getByRole('button', { name: 'Pay £5' }));
    expect(onPress).toHaveBeenCalledTimes(taps);
    expect(told('analytics', 'track')).toEqual(
      taps ? [['button_clicked', { id: 'pay', label: 'Pay £5' }]] : [],
    );
  },
);
