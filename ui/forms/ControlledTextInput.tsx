import type { ReactNode, Ref } from 'react';
import {
  type TextInputProps as NativeTextInputProps,
  Pressable,
  type TextInputInstance,
  useWindowDimensions,
  View,
} from 'react-native';
import Animated, { useAnimatedStyle, withSpring } from 'react-native-reanimated';
import styled, { useTheme } from 'styled-components/native';
import { TextInput as NativeTextInput } from '@/platform/TextInput';
import { TrackingAction } from '@/shared/domain/tracking';
import { readableGrey } from '@/shared/theme/colors';
import { useWhen } from '../hooks/useWhen';
import { StyledText } from '../text/StyledText';
import { Typography } from '../text/Typography';
import { FieldBorderStyle, type FieldState } from './FieldBorderStyle';
import { keepFocus } from './keepFocus';
import { trackField } from './trackField';
import { useCombinedRefs } from './useCombinedRefs';
import { useFieldFocus } from './useFieldFocus';
import { type TypingRules, useTypedText } from './useTypedText';

/** The props of a text field that its form doesn't set. Those of the native field are handed on to it. */
export interface FieldProps
  extends Omit<NativeTextInputProps, 'value' | 'onChange' | 'onBlur' | 'placeholder'>,
    TypingRules {
  ref?: Ref<TextInputInstance>;
  name: string;
  /** Called with each new value, after the form has stored it. */
  onChanged?: (value: string) => void;
  /** Called with the value when the customer leaves the field. */
  onFilled?: (value: string) => void;
  /** Begins the names of the field's events; by default the field's own name. */
  trackingContext?: string;
  /** Before the text. */
  left?: ReactNode;
}

interface ControlledTextInputProps extends FieldProps {
  value: string;
  onChange: (value: string) => void;
  onBlur: () => void;
  isDirty: boolean;
  hasError: boolean;
  placeholder?: string;
  /** Stands in for the placeholder while the field is focused. */
  activePlaceholder?: string;
  /** After the text. */
  right?: ReactNode;
  /** Lets the form focus the field. */
  controllerRef?: Ref<TextInputInstance>;
}

export function ControlledTextInput({
  ref,
  controllerRef,
  name,
  value,
  onChange,
  onBlur,
  onFocus,
  onChanged,
  onFilled,
  isDirty,
  hasError,
  placeholder,
  activePlaceholder,
  left,
  right,
  mask,
  limitChars,
  transformValue,
  autoCapitalize = 'none',
  testID,
  trackingContext = name,
  ...input
}: ControlledTextInputProps) {
  const { colors } = useTheme();
  const field = useCombinedRefs(ref, controllerRef);

  const tracked = { context: trackingContext, id: testID, label: name };
  useWhen(isDirty, () => trackField(tracked, TrackingAction.DATA_INPUTTED));

  const { focused, focusEvents } = useFieldFocus({
    onFocus: (event) => {
      onFocus?.(event);
      trackField(tracked, TrackingAction.FOCUSED);
    },
    onBlur: () => {
      onBlur();
      onFilled?.(value);
    },
  });

  const raised = focused || value !== '';
  const { fontScale } = useWindowDimensions();
  const labelStyle = useAnimatedStyle(() => ({
    transform: [
      { translateY: withSpring(raised ? -14 * fontScale : 0, SPRING) },
      { scale: withSpring(raised ? 0.7 : 1, SPRING) },
    ],
  }));

  const labelRoom = placeholder ? 20 * fontScale : undefined;

  const onTyped = (text: string) => {
    onChange(text);
    onChanged?.(text);
  };
  const rules = { autoCapitalize, limitChars, transformValue, mask };
  const typing = useTypedText(rules, { value, focused, onTyped });

  return (
    <Frame {...keepFocus} state={{ focused, hasError, valid: isDirty }}>
      {left && (
        <LeftItem onPress={() => field.current?.focus()} accessible={false} tabIndex={-1}>
          {left}
        </LeftItem>
      )}
      <TextArea>
        {mask && focused && (
          <MaskHint
            labelRoom={labelRoom}
            value={value + mask.placeholder.slice(value.length)}
            editable={false}
            focusable={false}
            aria-hidden
          />
        )}
        <Entry
          aria-label={placeholder}
          {...input}
          {...typing}
          ref={field}
          labelRoom={labelRoom}
          {...focusEvents}
          autoCapitalize={autoCapitalize}
          testID={testID}
          selectionColor={colors.emeraldGreen}
        />
        {placeholder && (
          <Label style={labelStyle} aria-hidden>
            <StyledText color="darkGrey" numberOfLines={1}>
              {focused && activePlaceholder ? activePlaceholder : placeholder}
            </StyledText>
          </Label>
        )}
      </TextArea>
      {right}
    </Frame>
  );
}

const SPRING = { overshootClamping: true };

const Frame = styled(View)<{ state: FieldState }>`
  ${FieldBorderStyle}
  flex-direction: row;
  align-items: center;
  min-height: 54px;
  margin-bottom: 4px;
  border-radius: 10px;
  background-color: ${({ theme }) => theme.colors.white};
`;

const LeftItem = styled(Pressable)`
  padding-left: 14px;
  margin-right: 2px;
`;

const TextArea = styled(View)`
  flex: 1;
`;

const Entry = styled(NativeTextInput)<{ labelRoom?: number }>`
  position: relative;
  min-width: 0;
  min-height: 50px;
  padding: ${({ labelRoom = 8 }) => labelRoom}px 14px 8px;
  color: ${({ theme }) => theme.colors.slate};
  font-size: ${Typography.Body['font-size']};
  font-family: ${Typography.Body['font-family']};
  outline-style: solid;
  outline-width: 0;
`;

/** Lies under the typed text and shows the rest of the mask. */
const MaskHint = styled(Entry)`
  position: absolute;
  width: 100%;
  pointer-events: none;
  color: ${readableGrey};
`;

const Label = styled(Animated.View)`
  position: absolute;
  top: 0;
  bottom: 0;
  left: 14px;
  right: 14px;
  justify-content: center;
  transform-origin: left;
  pointer-events: none;
`;
