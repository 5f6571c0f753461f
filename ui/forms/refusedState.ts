interface Refusal {
  isRefused: boolean;
  /** The message under the field, whose id is `captionId`. */
  reason?: string;
  captionId?: string;
}

/** Lets a screen reader say that an entry is refused, and why. */
export const refusedState = ({ isRefused, reason = 'Invalid' }: Refusal) => ({
  accessibilityHint: isRefused ? reason : undefined,
});
