import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import {
  Keyboard,
  Platform,
  type StyleProp,
  type TextInputInstance,
  type TextInputKeyPressEvent,
  View,
  type ViewStyle,
} from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { TextInput } from '@/platform/TextInput';
import { TrackingAction, TrackingContext } from '@/shared/domain/tracking';
import { useWhen } from '../hooks/useWhen';
import { useSheetField } from '../overlays/useSheetField';
import { Typography } from '../text/Typography';
import { FieldBorderStyle, type FieldState } from './FieldBorderStyle';
import { refusedState } from './refusedState';
import { trackField } from './trackField';

export interface OTPReport {
  /** The digits in the order of the boxes. */
  code: string;
  /** Every box holds a digit. */
  isValid: boolean;
  /** The boxes that were emptied again, named from "OTP_0" on. */
  errors: Record<string, true>;
}

interface OTPInputProps {
  /** Empties the boxes. */
  ref?: Ref<{ reset: () => void }>;
  otpLength: number;
  /** Called at the start, and with every change. */
  onChange: (report: OTPReport) => void;
  /** Marks every box, for a code that was refused. */
  codeError?: boolean;
  disabled?: boolean;
  /** Each time it turns true the boxes are emptied. */
  resetInput?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A digit, undefined until one has been entered, or `EMPTIED` once it has been deleted, which counts as an error. */
type BoxValue = string | undefined;
const EMPTIED = '';

/** One box for each digit of a code that the customer was sent. */
export function OTPInput({
  ref,
  otpLength,
  onChange,
  codeError = false,
  disabled = false,
  resetInput = false,
  containerStyle,
}: OTPInputProps) {
  const { colors } = useTheme();
  const [values, setValues] = useState<BoxValue[]>(() => Array(otpLength).fill(undefined));
  const [lastFocused, setLastFocused] = useState<number>();
  const sheet = useSheetField();
  const boxes = useRef<(TextInputInstance | null)[]>([]);
  /** The box that the focus is on its way to, else 0. On a slow phone the next digits are typed before it arrives. */
  const ahead = useRef(0);
  const last = otpLength - 1;

  const report = useEffectEvent((entered: BoxValue[]) => onChange(toReport(entered)));
  useEffect(() => {
    report(values);
  }, [values]);

  const reset = () => setValues(Array(otpLength).fill(undefined));
  useImperativeHandle(ref, () => ({ reset }));
  useWhen(resetInput, reset);

  const track = (index: number, action: TrackingAction) =>
    trackField(
      { context: TrackingContext.OTP, id: `test-OTP-input-${index}`, label: `OTP-input-${index}` },
      action,
    );

  /** Puts the characters into the boxes from `start` on, and drops those beyond the last box. */
  const fill = (start: number, characters: string[]) => {
    const entered = new Map(
      characters.slice(0, otpLength - start).map((character, offset) => [start + offset, character]),
    );
    setValues((current) => current.map((value, index) => entered.get(index) ?? value));
    for (const index of entered.keys()) track(index, TrackingAction.DATA_INPUTTED);
  };

  const enter = (start: number, text: string) => {
    const isWholeCode = text.length === otpLength;
    const next = Math.min(start + text.length, last);
    ahead.current = isWholeCode || next === start ? 0 : next;
    boxes.current[next]?.focus();
    fill(isWholeCode ? 0 : start, [...text]);
    if (isWholeCode) Keyboard.dismiss();
  };

  const change = (index: number, typed: string) => {
    const held = values[index];
    if (held && !typed) fill(index, [EMPTIED]);
    const entry = typed.replace(/\D/g, '');
    const isLetterBesideHeld = entry === held && entry !== typed;
    if (!entry || isLetterBesideHeld) return;
    if (held && index < ahead.current && entry.length < otpLength) {
      enter(ahead.current, entry.slice(-1));
      return;
    }
    // When a digit or a whole code is entered beside the digit that the box holds, only the new entry counts.
    const isBesideHeld = held && (entry.length === 2 || entry.length === otpLength + 1);
    enter(index, isBesideHeld ? without(held, entry) : entry.slice(0, otpLength));
  };

  const pressKey = (index: number, event: TextInputKeyPressEvent) => {
    const { key } = event.nativeEvent;
    if (key === values[index] && index >= ahead.current) {
      // Browsers and Android report no change when a digit is typed over itself: the focus has to move on here.
      event.preventDefault();
      const next = Math.min(index + 1, last);
      if (Platform.OS === 'android' && next > index) ahead.current = next;
      boxes.current[next]?.focus();
    }
    if (key !== 'Backspace' || index === 0) return;
    if (values[index]) {
      fill(index, [EMPTIED]);
      return;
    }
    // Otherwise a browser would also delete the digit in the box that gets the focus.
    event.preventDefault();
    boxes.current[index - 1]?.focus();
  };

  const drawBox = (value: BoxValue, index: number) => (
    <Box
      key={index}
      ref={(box) => {
        boxes.current[index] = box;
      }}
      {...refusedState({ isRefused: codeError || value === EMPTIED })}
      state={{
        focused: lastFocused === index,
        hasError: codeError || value === EMPTIED,
        valid: Boolean(value),
      }}
      value={value ?? ''}
      onChangeText={(typed) => change(index, typed)}
      onKeyPress={(event) => pressKey(index, event)}
      onFocus={(event) => {
        sheet.onFocus(event);
        if (index >= ahead.current) ahead.current = 0;
        setLastFocused(index);
        track(index, TrackingAction.FOCUSED);
      }}
      onBlur={sheet.onBlur}
      editable={!disabled}
      autoFocus={index === 0}
      selectTextOnFocus
      inputMode="numeric"
      autoComplete="one-time-code"
      selectionColor={colors.emeraldGreen}
      testID={`test-OTP-input-${index}`}
      aria-label={`Digit ${index + 1} of ${otpLength}`}
    />
  );
  return <Boxes style={containerStyle}>{values.map(drawBox)}</Boxes>;
}

const Boxes = styled(View)`
  flex-direction: row;
  justify-content: center;
`;

const Box = styled(TextInput)<{ state: FieldState }>`
  ${FieldBorderStyle}
  flex: 0 1 48px;
  min-width: 0;
  min-height: 51px;
  margin: 4px;
  border-radius: 10px;
  background-color: ${({ theme }) => theme.colors.white};
  color: ${({ theme }) => theme.colors.slate};
  font-size: ${Typography.Body['font-size']};
  font-family: ${Typography.Body['font-family']};
  text-align: center;
  outline-style: solid;
  outline-width: 0;
`;

const without = (digit: string, entry: string) =>
  entry.startsWith(digit) ? entry.slice(1) : entry.slice(0, -1);

function toReport(values: BoxValue[]): OTPReport {
  const failed = values.flatMap((value, index) =>
    value === EMPTIED ? [[`OTP_${index}`, true] as const] : [],
  );
  return { code: values.join(''), isValid: values.every(Boolean), errors: Object.fromEntries(failed) };
}
