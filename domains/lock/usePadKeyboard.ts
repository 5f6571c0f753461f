export interface PadKeyboard {
  /** Absent while the pad takes no digits. */
  onDigit?: (digit: number) => void;
  /** Absent while there is nothing to delete. */
  onBackspace?: () => void;
}

/** Does nothing on phones: only browsers have a keyboard beside the pad. */
export function usePadKeyboard(_keyboard: PadKeyboard) {}
