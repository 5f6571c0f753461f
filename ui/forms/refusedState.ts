interface Refusal {
  isRefused: boolean;
  /** What the caption says, and its id. */
  reason?: string;
  captionId?: string;
}

/** Lets a screen reader say that an entry is refused, and why. */
export const refusedState = ({ isRefused, reason = 'Invalid' }: Refusal) => ({
  accessibilityHint: isRefused ? reason : undefined,
});
