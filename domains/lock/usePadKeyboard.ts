export interface PadKeyboard {
  /** Absent while the pad takes no digits. */
  onDigit?: (digit: number) => void;
  /** Absent while there is nothing to delete. */
  onBackspace?: () => void;
}

/** Phones have the pad alone. */
export function usePadKeyboard(_keyboard: PadKeyboard) {}
