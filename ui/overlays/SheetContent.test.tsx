import * as sheet from '@gorhom/bottom-sheet';
import { act, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { makeMutable } from 'react-native-reanimated';
import { render } from '@/testing/render';
import { StyledText } from '../text/StyledText';
import { SheetContent } from './SheetContent';

const { SHOWN, HIDDEN } = sheet.KEYBOARD_STATUS;

test("a sheet keeps free the device's lower edge, unless the keyboard covers it", async () => {
  const keyboard = makeMutable({ status: HIDDEN });
  const internals = Object.assign(sheet.useBottomSheetInternal(), { animatedKeyboardState: keyboard });
  jest.spyOn(sheet, 'useBottomSheetInternal').mockReturnValue(internals as never);
  await render(
    <SheetContent ref={createRef()} isList={false} isClosing={false} room={34}>
      <StyledText>Security code</StyledText>
    </SheetContent>,
  );
  const content = () => screen.getByText('Security code').parent;
  expect(content()).toHaveStyle({ paddingBottom: 34 });
  await act(() => keyboard.set({ status: SHOWN }));
  expect(content()).toHaveStyle({ paddingBottom: 8 });
});
