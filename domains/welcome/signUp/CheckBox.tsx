import type { ReactElement } from 'react';
import { type Control, useController } from 'react-hook-form';
import type { ViewStyle } from 'react-native';
import { RadioButton } from '@/ui/controls/RadioButton';
import { Box } from '@/ui/layout/Box';
import { StyledText } from '@/ui/text/StyledText';
import { type TextValue, useTextValue } from '@/ui/text/TextValue';
import type { SignUpFields } from './signUpSchema';

interface CheckBoxProps {
  control: Control<SignUpFields>;
  name: 'emailChecked' | 'newsletter';
  label: ReactElement;
  /** A label without links lets touches through to the box. */
  hasLinks?: boolean;
  /** The label as it is read out. */
  accessibilityLabel: string;
  /** Leaves room for an error message below the box. */
  required?: boolean;
  errorMessage?: TextValue;
  testID: string;
  trackingContext: string;
}

/** A tick box with a label. The box lies behind the whole label, so that a tap on the label ticks it. */
export function CheckBox({
  control,
  name,
  label,
  hasLinks,
  required,
  errorMessage,
  ...radioButton
}: CheckBoxProps) {
  const { field } = useController({ control, name });
  const error = useTextValue(errorMessage);
  return (
    <Box>
      <Box horizontal centered minHeight={24}>
        <RadioButton
          {...radioButton}
          touchFeedback
          checked={field.value}
          onChange={field.onChange}
          containerStyle={BEHIND_LABEL}
        />
        <Box expanded ml="xxl" style={{ pointerEvents: hasLinks ? 'auto' : 'none' }}>
          {label}
        </Box>
      </Box>
      <Box minHeight={required ? 20 : 0} ml="xxl" mt="xs">
        {error && (
          <StyledText type="CaptionBold" color="red" colorMode="light" role="alert">
            {error}
          </StyledText>
        )}
      </Box>
    </Box>
  );
}

const BEHIND_LABEL: ViewStyle = {
  position: 'absolute',
  top: 0,
  bottom: 0,
  left: 0,
  right: 0,
  alignItems: 'flex-start',
};
