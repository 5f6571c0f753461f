/** Lets a screen reader say that an entry is refused, and read the caption out with the field. */
export const refusedState = ({ isRefused, captionId }: { isRefused: boolean; captionId?: string }) => ({
  'aria-invalid': isRefused,
  'aria-describedby': isRefused ? captionId : undefined,
});
