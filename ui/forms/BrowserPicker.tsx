import { useImperativeHandle, useState } from 'react';
import { BrowserOptions } from './BrowserOptions';
import { PickerSheet } from './PickerSheet';
import type { PickerProps } from './pickerTypes';

/** A list in a panel at the bottom of the screen. A choice closes it. */
export function BrowserPicker({ ref, onChange, ...picker }: PickerProps) {
  const [visible, setVisible] = useState(false);
  useImperativeHandle(ref, () => ({ show: () => setVisible(true) }), []);
  const close = () => setVisible(false);
  const choose = (value: string) => {
    onChange(value);
    close();
  };
  return (
    <PickerSheet label={picker.label} visible={visible} onClose={close} testID={picker.testID}>
      <BrowserOptions {...picker} onChange={choose} />
    </PickerSheet>
  );
}
