import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { type ColorMode, colors } from '@/shared/theme/colors';
import { type SpacingProps, SpacingStyle } from '@/shared/theme/spacing';
import { Box } from '../layout/Box';
import { SelectableBox } from '../layout/SelectableBox';
import { StyledText } from '../text/StyledText';
import { type TextValue, useTextValue } from '../text/TextValue';
import { Toggle } from './Toggle';

interface ToggleButtonProps {
  title: TextValue;
  description?: TextValue;
  value: boolean;
  /** Called with the new value. Without this the row only shows `value` and takes no taps. */
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  hideToggle?: boolean;
  /** At the left. */
  icon?: ReactElement;
  colorMode?: ColorMode;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function UnstyledToggleButton({
  title,
  description,
  value,
  onValueChange,
  hideToggle = false,
  icon,
  ...row
}: ToggleButtonProps) {
  const descriptionText = useTextValue(description);
  return (
    <SelectableBox
      {...row}
      {...(onValueChange && {
        role: 'switch',
        'aria-checked': value,
        onPress: () => onValueChange(!value),
      })}
      horizontal
      centered
      justifyContent="space-between"
      gap={8}
      width="100%"
      minHeight={72}
      ph="m"
      pv="s"
      borderRadius={16}
      borderWidth={1}
      borderColor={colors.emeraldGreen}
      backgroundColor={value ? colors.paleGreen : colors.white}
    >
      {icon}
      <Box expanded>
        <StyledText type="BodyBold">{useTextValue(title)}</StyledText>
        {descriptionText && <StyledText type="Caption">{descriptionText}</StyledText>}
      </Box>
      {!hideToggle && <Toggle value={value} />}
    </SelectableBox>
  );
}

/** A row that is switched on and off as a whole. */
export const ToggleButton = styled(UnstyledToggleButton)<SpacingProps>`
  ${SpacingStyle}
`;
