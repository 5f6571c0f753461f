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
  'a tap on a button that is %s (%j) is carried out, and reported to analytics with the whole label, %d times',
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
