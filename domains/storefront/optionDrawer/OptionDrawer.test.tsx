import { act, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { render } from '@/testing/render';
import type { BottomSheetHandle } from '@/ui/overlays/BottomSheetModal';
import { OptionDrawer } from './OptionDrawer';

const options = (...values: string[]) => values.map((value) => ({ value, label: value }));
const title = (text: string) => ({ id: `test.${text}`, defaultMessage: text });

test('a section takes one pick or several, as its type says, and keeps them until they are confirmed', async () => {
  const drawer = createRef<BottomSheetHandle>();
  const onCTAClick = jest.fn();
  const { user } = await render(
    <OptionDrawer
      ref={drawer}
      sections={[
        { title: title('Kind'), type: 'Single', data: options('Hats', 'Rain coats') },
        { title: title('Size'), type: 'Multi', data: options('Small', 'Large') },
        { title: title('Offers'), type: 'Toggle', data: options('Sale', 'New') },
      ]}
      onCTAClick={onCTAClick}
      onClose={() => drawer.current?.dismiss()}
    />,
  );
  const open = () => act(async () => drawer.current?.present());
  const press = async (...names: string[]) => {
    for (const name of names) await user.press(screen.getByRole('button', { name }));
  };

  await open();
  await press('Hats', 'Rain coats', 'Large', 'Small', 'Sale', 'New', 'Sale');
  await act(async () => drawer.current?.dismiss());
  await open();
  expect(screen.getByTestId('list-item-rain-coats')).toBeSelected();
  await press('Show brands');
  expect(onCTAClick).toHaveBeenLastCalledWith([['Rain coats'], ['Large', 'Small'], ['New']]);

  await open();
  await press('Hats', 'Hats', 'Show brands');
  expect(onCTAClick).toHaveBeenLastCalledWith([[], [], []]);
});
