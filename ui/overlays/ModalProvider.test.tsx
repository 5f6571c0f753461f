import { act, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { render } from '@/testing/render';
import { watchBackButton } from '@/testing/watchBackButton';
import { StyledText } from '../text/StyledText';
import { ModalContentWrapper } from './ModalContentWrapper';
import { useModal } from './ModalProvider';

let modal: ReturnType<typeof useModal>;
function Screen() {
  modal = useModal();
  return null;
}

const dialog = (text: string) => <StyledText>{text}</StyledText>;
const allGone = () => waitFor(() => expect(modal.isVisible).toBe(false));

let pressBack: ReturnType<typeof watchBackButton>;
beforeEach(() => {
  pressBack = watchBackButton();
});

test('dialogs show one after the other, and one whose key is shown or waiting already is dropped', async () => {
  await render(<Screen />);
  await act(() => {
    modal.showModal(dialog('first'), { key: 'a' });
    modal.showModal(dialog('first again'), { key: 'a' });
    modal.showModal(dialog('second'), { key: 'b' });
    modal.showModal(dialog('second again'), { key: 'b' });
  });
  expect(screen.getByText('first')).toBeOnTheScreen();
  expect(screen.queryByText('second')).toBeNull();

  await act(() => modal.hideModal());
  expect(await screen.findByText('second')).toBeOnTheScreen();
  await act(() => modal.showModal(dialog('first once more'), { key: 'a' }));
  await pressBack();
  expect(await screen.findByText('first once more')).toBeOnTheScreen();
  await pressBack();
  await allGone();
});

test('the last callback of `hideModal` runs once, when the dialog has gone and before the next one shows', async () => {
  await render(<Screen />);
  const replaced = jest.fn();
  const afterHide = jest.fn(() => {
    expect(screen.queryByText('second')).toBeNull();
    modal.showModal(dialog('third'));
  });
  await act(() => {
    modal.showModal(dialog('first'));
    modal.showModal(dialog('second'));
  });
  await act(() => {
    modal.hideModal(replaced);
    modal.hideModal(afterHide);
  });
  expect(await screen.findByText('second')).toBeOnTheScreen();
  await act(() => modal.hideModal());
  expect(await screen.findByText('third')).toBeOnTheScreen();
  expect(afterHide).toHaveBeenCalledTimes(1);
  expect(replaced).not.toHaveBeenCalled();
});

test('a tap beside a dialog closes it, but not the second half of the double tap that opened it', async () => {
  const { user } = await render(<Screen />);
  await act(() => modal.showModal(dialog('just opened')));
  await user.press(screen.getByTestId('backdrop'));
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  expect(screen.getByText('just opened')).toBeOnTheScreen();
  await user.press(screen.getByTestId('backdrop'));
  await allGone();
});

test("a phone's screen reader is brought into a dialog", async () => {
  await render(<Screen />);
  await act(() => modal.showModal(dialog('first')));
  // Phones leave out a view that may collapse.
  const props = expect.objectContaining({ role: 'dialog', collapsable: false });
  await waitFor(() =>
    expect(AccessibilityInfo.sendAccessibilityEvent).toHaveBeenCalledWith(
      expect.objectContaining({ props }),
      'focus',
    ),
  );
});

test('a dialog that needs an answer is closed by its own buttons only', async () => {
  const { user } = await render(<Screen />);
  await act(() => modal.showModal(<ModalContentWrapper title="Your refund" />, { dismissable: false }));
  await pressBack();
  expect(screen.getByText('Your refund')).toBeOnTheScreen();
  await user.press(screen.getByRole('button', { name: 'Close' }));
  await allGone();
});
