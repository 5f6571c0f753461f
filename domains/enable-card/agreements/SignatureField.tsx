import { useId } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { TextInput } from 'react-native';
import styled from 'styled-components/native';
import { readableGrey } from '@/shared/theme/colors';
import { FieldCaption } from '@/ui/forms/FieldCaption';
import { refusedState } from '@/ui/forms/refusedState';
import { Box } from '@/ui/layout/Box';
import { Typography } from '@/ui/text/Typography';
import { agreementMessages } from './messages';

interface SignatureFieldProps {
  /** What the field and its error say. */
  texts?: Record<'signaturePlaceholder' | 'signatureNotValid', MessageDescriptor>;
  signature: string;
  onChangeText: (text: string) => void;
  isRefused: boolean;
}

/** The field in which the customer signs, by typing their name. */
export function SignatureField({
  texts = agreementMessages,
  signature,
  onChangeText,
  isRefused,
}: SignatureFieldProps) {
  const { formatMessage } = useIntl();
  const captionId = useId();
  const label = formatMessage(texts.signaturePlaceholder);
  const reason = formatMessage(texts.signatureNotValid);
  return (
    <Box gap={4}>
      <Field
        value={signature}
        onChangeText={onChangeText}
        maxLength={100}
        placeholder={label}
        // In dark mode Android would draw the placeholder in white, which can't be read on this light screen.
        placeholderTextColor={readableGrey}
        aria-label={label}
        autoCapitalize="words"
        autoCorrect={false}
        testID="rca-signature-input-field"
        {...refusedState({ isRefused, reason, captionId })}
      />
      <FieldCaption
        errorMessage={isRefused ? reason : undefined}
        id={captionId}
        testID="rca-signature-error-text"
      />
    </Box>
  );
}

const Field = styled(TextInput)`
  min-height: 44px;
  padding: 8px 12px;
  border: 1px solid ${({ theme }) => theme.colors.lightGrey};
  border-radius: 2px;
  outline-color: ${({ theme }) => theme.colors.forestGreen};
  color: ${({ theme }) => theme.colors.slate};
  font-size: ${Typography.Body['font-size']};
  font-family: ${Typography.Body['font-family']};
`;
