import type { Ref } from 'react';

export interface PickerItem {
  label: string;
  value: string;
}

export interface PickerHandle {
  /** Opens the choice. */
  show: () => void;
}

/** What each platform's own way to choose is given. */
export interface PickerProps {
  ref: Ref<PickerHandle>;
  items: readonly PickerItem[];
  value: string;
  onChange: (value: string) => void;
  /** What is chosen. */
  label?: string;
  /** Begins the test ids. */
  testID?: string;
}
