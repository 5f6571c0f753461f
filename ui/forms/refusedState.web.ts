/** Browsers know the state itself, and read the caption out with the field. */
export const refusedState = ({ isRefused, captionId }: { isRefused: boolean; captionId?: string }) => ({
  'aria-invalid': isRefused,
  'aria-describedby': isRefused ? captionId : undefined,
});
