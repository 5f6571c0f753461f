import type { ComponentProps } from 'react';
import { formatCurrency } from '@/shared/domain/money';
import { StyledText } from './StyledText';
import { Typography, type TypographyVariant } from './Typography';

interface FormattedCurrencyProps extends Omit<ComponentProps<typeof StyledText>, 'children'> {
  currency: string;
  /** In pounds, euros or dollars. */
  amount?: number | null;
  /** The text style whose size the pence or cents take; by default that of the whole amount. */
  decimalNumberType?: TypographyVariant;
  /** False cuts off the pence or cents without rounding. */
  showDecimal?: boolean;
}

export function FormattedCurrency({
  currency,
  amount,
  type = 'LargeTitle',
  decimalNumberType = type,
  showDecimal = true,
  color,
  colorMode,
  ...text
}: FormattedCurrencyProps) {
  const [whole, decimals] = formatCurrency(currency, amount).split('.');
  const fontSize = Number.parseInt(Typography[decimalNumberType]['font-size'], 10);
  return (
    <StyledText type={type} color={color} colorMode={colorMode} {...text}>
      {whole}
      {showDecimal && decimals && (
        <StyledText type={type} color={color} colorMode={colorMode} style={{ fontSize }}>
          .{decimals}
        </StyledText>
      )}
    </StyledText>
  );
}
