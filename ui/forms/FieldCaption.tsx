import { StyledText } from '../text/StyledText';
import { type TextValue, useTextValue } from '../text/TextValue';

export interface FieldCaptionProps {
  errorMessage?: TextValue;
  successMessage?: TextValue;
  hideErrorMessage?: boolean;
  id?: string;
  testID?: string;
}

/** The message under a field: the error or, without one, the success. */
export function FieldCaption({
  errorMessage,
  successMessage,
  hideErrorMessage,
  ...caption
}: FieldCaptionProps) {
  const error = useTextValue(hideErrorMessage ? undefined : errorMessage);
  const success = useTextValue(successMessage);
  if (!error && !success) return null;
  return (
    <StyledText
      type="CaptionBold"
      color={error ? 'red' : 'green'}
      colorMode="light"
      role={error ? 'alert' : undefined}
      {...caption}
    >
      {error || success}
    </StyledText>
  );
}
