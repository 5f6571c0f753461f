import { type ReactNode, useId } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import type { VaultFieldKind } from '@/platform/vault/fieldKinds';
import * as vault from '@/platform/vault/fields';
import type { VaultFieldProps } from '@/platform/vault/VaultField';
import { colors, readableGrey } from '@/shared/theme/colors';
import { FieldBorderStyle, type FieldState } from '../forms/FieldBorderStyle';
import { FieldCaption } from '../forms/FieldCaption';
import { keepFocus } from '../forms/keepFocus';
import { refusedState } from '../forms/refusedState';
import { useFieldFocus } from '../forms/useFieldFocus';
import { type TextValue, useTextValue } from '../text/TextValue';
import { Typography } from '../text/Typography';
import { refusals } from './messages';

interface StyledFieldProps {
  name: string;
  placeholder: TextValue;
  required?: boolean;
  /** Whether the vault has refused what was typed. */
  hasError?: boolean;
  /** Whether what was typed has been submitted and not refused. */
  isValid?: boolean;
  /** Stands after the text, or below it where there is too little room. */
  right?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

interface FramedProps extends StyledFieldProps {
  /** What a refused field says. */
  refusal: MessageDescriptor;
  children: (field: VaultFieldProps) => ReactNode;
}

function Framed({
  placeholder,
  hasError = false,
  isValid = false,
  refusal,
  right,
  style,
  children,
  ...field
}: FramedProps) {
  const captionId = useId();
  const { focused, focusEvents } = useFieldFocus({});
  const { fontScale } = useWindowDimensions();
  const label = useTextValue(placeholder) ?? '';
  const reason = useTextValue(refusal);
  return (
    <View style={style}>
      <Frame {...keepFocus} state={{ focused, hasError, valid: isValid }}>
        {children({
          ...field,
          ...LOOK,
          // Takes a line of its own where `right` would leave too little room for a card number.
          style: { flexGrow: 1, flexShrink: 1, flexBasis: ROOM_FOR_CARD_NUMBER * fontScale, minHeight: 50 },
          ...focusEvents,
          ...refusedState({ isRefused: hasError, reason, captionId }),
          placeholder: label,
        })}
        {right}
      </Frame>
      <FieldCaption errorMessage={hasError ? reason : undefined} id={captionId} />
    </View>
  );
}

interface FramedTextProps extends Omit<FramedProps, 'children'> {
  fieldType: VaultFieldKind;
}

/** The vault's fields, which look like all others. The app never gets their content, only whether it was refused. */
export const VGSCardInput = (field: StyledFieldProps) => (
  <Framed {...field} refusal={refusals.cardNumber}>
    {(inner) => <vault.VGSCardInput {...inner} />}
  </Framed>
);

export const VGSExpDateInput = (field: StyledFieldProps) => (
  <Framed {...field} refusal={refusals.expiryDate}>
    {(inner) => <vault.VGSExpDateInput {...inner} />}
  </Framed>
);

export const VGSCVCInput = (field: StyledFieldProps) => (
  <Framed {...field} refusal={refusals.securityCode}>
    {(inner) => <vault.VGSCVCInput {...inner} />}
  </Framed>
);

export const VGSTextInput = ({ fieldType, ...field }: FramedTextProps) => (
  <Framed {...field}>{(inner) => <vault.VGSTextInput {...inner} fieldType={fieldType} />}</Framed>
);

const LOOK = {
  fontSize: Number.parseInt(Typography.Body['font-size'], 10),
  fontFamily: Typography.Body['font-family'],
  color: colors.slate,
  placeholderColor: readableGrey,
  paddingHorizontal: 16,
  borderRadius: 10,
};
const ROOM_FOR_CARD_NUMBER = 172;

const Frame = styled(View)<{ state: FieldState }>`
  ${FieldBorderStyle}
  flex-flow: row wrap;
  align-items: center;
  justify-content: flex-end;
  min-height: 54px;
  margin-bottom: 4px;
  border-radius: 10px;
  background-color: ${({ theme }) => theme.colors.white};
`;
