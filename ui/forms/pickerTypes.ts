import type { Ref } from 'react';

export interface PickerItem {
  label: string;
  value: string;
}

export interface PickerHandle {
  /** Opens the list of options. */
  show: () => void;
}

/** The props that the pickers of all platforms have in common. */
export interface PickerProps {
  ref: Ref<PickerHandle>;
  items: readonly PickerItem[];
  value: string;
  onChange: (value: string) => void;
  /** Tells a screen reader what the choice is about. */
  label?: string;
  /** Begins the test ids of the picker's parts. */
  testID?: string;
}
