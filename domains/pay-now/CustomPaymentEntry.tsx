import { useId, useState } from 'react';
import { useIntl } from 'react-intl';
import { AccessibilityInfo, Platform, useWindowDimensions } from 'react-native';
import styled from 'styled-components/native';
import { TextInput } from '@/platform/TextInput';
import type { Transaction } from '@/shared/domain/customerRecords';
import { formatCurrency, getCurrencySymbol } from '@/shared/domain/money';
import { unseen } from '@/shared/theme/colors';
import { FieldBorderStyle, type FieldState } from '@/ui/forms/FieldBorderStyle';
import { refusedState } from '@/ui/forms/refusedState';
import { useFieldFocus } from '@/ui/forms/useFieldFocus';
import { Box } from '@/ui/layout/Box';
import { AbsoluteFillStyle } from '@/ui/layout/styleFragments';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { payNowMessages as messages } from './messages';
import { isAllowedInPart, LEAST_PARTIAL_PAYMENT } from './partialPayment';

interface CustomPaymentEntryProps {
  /** In pounds, euros or dollars. */
  amount: number;
  onChange: (amount: number) => void;
  transaction: Transaction;
}

const MOST_CHARACTERS = 12;
const LARGEST_DIGITS = 54;
/** The width of a digit, as a share of its height. */
const DIGIT_WIDTH = 0.62;
/** The free space beside the digits, left and right added up, in points. */
const ROOM = 96;

/** The field for the sum of a partial payment. Digits come in from the right: typing 1, 2, 5 makes 1.25. */
export function CustomPaymentEntry({ amount, onChange, transaction }: CustomPaymentEntryProps) {
  const { currency, owingAmount } = transaction;
  const { formatMessage, formatNumber } = useIntl();
  const { width, fontScale } = useWindowDimensions();
  const { focused, focusEvents } = useFieldFocus({});
  const captionId = useId();
  // A tap can move the cursor, which then goes back to the end. A selection stays: the next digit replaces it.
  const [isCursorAstray, setCursorAstray] = useState(false);
  const text = formatNumber(amount, { minimumFractionDigits: 2, maximumFractionDigits: 2 });
  const caption = formatMessage(messages.allowedCustomAmount, {
    minimumPayment: formatCurrency(currency, LEAST_PARTIAL_PAYMENT),
    maximumPayment: formatCurrency(currency, owingAmount),
  });
  const isRefused = amount !== 0 && !isAllowedInPart(amount, transaction);
  const widest = (width - ROOM) / ((text.length + 1) * DIGIT_WIDTH);
  const digits = { fontSize: Math.min(LARGEST_DIGITS * fontScale, widest), lineHeight: undefined };

  const type = (typed: string) => {
    const typedAmount = Number(typed.replace(/\D/g, '')) / 100;
    onChange(typedAmount);
    // An iPhone doesn't read out by itself what has changed in an `aria-live` text.
    if (Platform.OS === 'ios')
      AccessibilityInfo.announceForAccessibility(formatCurrency(currency, typedAmount));
  };

  return (
    <Box gap={24} mb="l">
      <FormattedMessage
        {...messages.customPaymentTitle}
        type="BodyBold"
        center
        role="heading"
        testID="custom-payment-title"
      />
      <Frame state={{ focused, hasError: isRefused, valid: false }}>
        <StyledText allowFontScaling={false} aria-live="polite" style={digits} testID="custom-payment-amount">
          {getCurrencySymbol(currency)}
          {text}
        </StyledText>
        <Keystrokes
          aria-label={formatMessage(messages.customPaymentTitle)}
          {...refusedState({
            isRefused,
            reason: caption,
            captionId,
          })}
          autoFocus
          caretHidden
          keyboardType="number-pad"
          maxLength={MOST_CHARACTERS}
          value={text}
          onChangeText={type}
          selection={isCursorAstray ? { start: text.length, end: text.length } : undefined}
          onSelectionChange={({ nativeEvent: { selection } }) =>
            setCursorAstray(selection.start === selection.end && selection.end < text.length)
          }
          {...focusEvents}
          testID="custom-payment-input"
        />
      </Frame>
      <StyledText
        color={isRefused ? 'red' : 'darkGrey'}
        colorMode="light"
        center
        id={captionId}
        testID="custom-payment-validation"
      >
        {caption}
      </StyledText>
    </Box>
  );
}

const Frame = styled(Box).attrs({ centered: true, justifyContent: 'center' })<{ state: FieldState }>`
  ${FieldBorderStyle}
  align-self: center;
  min-width: 200px;
  min-height: 80px;
  padding-left: 16px;
  padding-right: 16px;
  border-radius: 10px;
`;

/** The text field itself. It lies unseen over the digits that show the amount. */
const Keystrokes = styled(TextInput)`
  ${AbsoluteFillStyle}
  color: ${unseen};
  outline-style: solid;
  outline-width: 0;
`;
