import { act, screen } from '@testing-library/react-native';
import { Profiler, useState } from 'react';
import { setSplashScreenHidden } from '@/state/app/actions';
import { render } from '@/testing/render';
import { Button } from './controls/Button';
import { OptionListItem } from './lists/OptionListItem';
import { useModal } from './overlays/ModalProvider';
import { FormattedMessage } from './text/FormattedMessage';
import { StyledText } from './text/StyledText';

const drawn = jest.fn();
const dialog = <StyledText>A dialog</StyledText>;
const help = { id: 'kit.test.help', defaultMessage: 'Help' };

function Screen() {
  const [count, setCount] = useState(0);
  const [label, setLabel] = useState('Settings');
  const { showModal } = useModal();
  return (
    <>
      <StyledText onPress={() => setCount(count + 1)}>Count {count}</StyledText>
      <StyledText onPress={() => showModal(dialog)}>Show</StyledText>
      <StyledText onPress={() => setLabel('Options')}>Rename</StyledText>
      <Profiler id="row" onRender={drawn}>
        <OptionListItem label={label} iconName="Cog" colorMode="light" onPress={() => setCount(0)} />
      </Profiler>
      <Profiler id="button" onRender={drawn}>
        <Button title="Pay" mt="s" onPress={() => setCount(0)} />
      </Profiler>
      <Profiler id="text" onRender={drawn}>
        <FormattedMessage {...help} type="Title1" />
      </Profiler>
    </>
  );
}

test('a row, a button and a text are drawn again only when they show something else', async () => {
  const { user, dispatch } = await render(<Screen />);
  expect(drawn).toHaveBeenCalledTimes(3);
  drawn.mockClear();

  await user.press(screen.getByText('Rename'));
  expect(drawn.mock.calls.map(([name]) => name)).toEqual(['row']);
  drawn.mockClear();

  await user.press(screen.getByText('Count 0'));
  await act(async () => dispatch(setSplashScreenHidden(true)));
  await user.press(screen.getByText('Show'));
  expect(screen.getByText('A dialog')).toBeOnTheScreen();
  expect(drawn).not.toHaveBeenCalled();
});
