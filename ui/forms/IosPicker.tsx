import { Picker } from '@react-native-picker/picker';
import { useImperativeHandle, useState } from 'react';
import { PickerSheet } from './PickerSheet';
import type { PickerProps } from './pickerTypes';

/** A wheel in a panel at the bottom of the screen. */
export function IosPicker({ ref, items, value, onChange, label, testID }: PickerProps) {
  const [visible, setVisible] = useState(false);
  useImperativeHandle(ref, () => ({ show: () => setVisible(true) }), []);
  return (
    <PickerSheet label={label} visible={visible} onClose={() => setVisible(false)} testID={testID}>
      <Picker selectedValue={value} onValueChange={onChange} testID={`${testID}-picker`}>
        {items.map((item) => (
          <Picker.Item key={item.value} {...item} testID={`${testID}-item-${item.label}`} />
        ))}
      </Picker>
    </PickerSheet>
  );
}
