export const SelectableBoxType = {
  /** An option in a list where only one can be chosen. */
  SingleRadio: 'single_radio',
} as const;
export type SelectableBoxType = (typeof SelectableBoxType)[keyof typeof SelectableBoxType];
