export const SelectableBoxType = {
  /** One option of a list of which one is chosen. */
  SingleRadio: 'single_radio',
} as const;
export type SelectableBoxType = (typeof SelectableBoxType)[keyof typeof SelectableBoxType];
