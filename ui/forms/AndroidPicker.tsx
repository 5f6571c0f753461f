import { Picker } from '@react-native-picker/picker';
import { useImperativeHandle, useRef } from 'react';
import type { PickerProps } from './pickerTypes';

/** The system's own list, which opens when the hidden picker is focused. */
export function AndroidPicker({ ref, items, value, onChange, testID }: PickerProps) {
  const picker = useRef<Picker<string>>(null);
  useImperativeHandle(ref, () => ({ show: () => picker.current?.focus() }), []);
  return (
    <Picker
      ref={picker}
      selectedValue={value}
      onValueChange={onChange}
      style={{ display: 'none' }}
      testID={`${testID}-picker`}
    >
      {items.map((item) => (
        <Picker.Item key={item.value} {...item} testID={`${testID}-item-${item.label}`} />
      ))}
    </Picker>
  );
}
