import { fireEvent, screen } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { clearJournal, told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { render } from '@/testing/render';
import { DropdownPicker } from './DropdownPicker';

const items = [
  { label: 'Select...', value: '' },
  { label: 'Texas', value: 'TX' },
];

function Form({ onValueChange }: { onValueChange: (value: string) => void }) {
  const { control } = useForm({ defaultValues: { state: 'nowhere' } });
  return (
    <DropdownPicker
      control={control}
      name="state"
      items={items}
      testID="state"
      onValueChange={onValueChange}
      trackingProperties={{ event_name: 'select_state', domain: 'new_customer' }}
    />
  );
}

test('a choice in a dropdown counts at once, is reported, and stays when the panel is closed', async () => {
  await initMixpanel(undefined, 'token');
  clearJournal();
  const onValueChange = jest.fn();
  const { user } = await render(<Form onValueChange={onValueChange} />);
  await user.press(screen.getByTestId('state'));
  await fireEvent(screen.getByTestId('state-picker'), 'valueChange', 'TX');
  await user.press(screen.getByText('Done'));
  expect(screen.getByTestId('state')).toHaveTextContent('Texas');
  expect(screen.queryByTestId('state-picker')).toBeNull();
  expect(onValueChange).toHaveBeenCalledWith('TX');
  expect(told('analytics', 'track')).toContainEqual([
    'select_state',
    {
      event_type: 'option_select',
      option_type: 'single',
      option_ui_type: 'drop_down',
      values_selected: 'TX',
      domain: 'new_customer',
    },
  ]);
});
