import { useWindowDimensions, View } from 'react-native';
import styled from 'styled-components/native';
import { type ColorName, getColorValue } from '@/shared/theme/colors';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { Typography, type TypographyVariant } from '@/ui/text/Typography';
import type { LoanChartData } from './loanCharts';
import { chartMessages as messages } from './messages';

interface LoanPaymentChartProps {
  product: LoanChartData;
  textColor?: ColorName;
  lineColor?: ColorName;
  /** The colour of the first payment's mark; by default that of the line. */
  markColor?: ColorName;
  textType?: TypographyVariant;
  /** How far the last mark is from the first, in points, if there is room for it. */
  lineWidth?: number;
  lineThickness?: number;
  markSize?: number;
  testID?: string;
}

/** Larger texts would run into each other. */
const LARGEST_FONT = 1.3;
/** Above and below a mark. */
const GAP = 2;

/** A line with a mark for each payment: its share above, its time below. */
export function LoanPaymentChart({
  product,
  textColor,
  lineColor = 'darkGrey',
  markColor = lineColor,
  textType = 'CaptionBold',
  lineWidth = 230,
  lineThickness = 2,
  markSize = 10,
  testID = 'loan-payment-chart',
}: LoanPaymentChartProps) {
  const fontScale = Math.min(useWindowDimensions().fontScale, LARGEST_FONT);
  const { fractions, periods, time_unit } = product.instalments;
  const lineHeight = Number.parseFloat(Typography[textType]['line-height']) * fontScale;
  const column = 2 * lineHeight + markSize + 2 * GAP;
  const middle = (column - lineThickness) / 2;
  const text = { color: textColor, maxFontSizeMultiplier: LARGEST_FONT };

  return (
    <Box horizontal alignItems="flex-end" testID={`${testID}-container`}>
      <Box
        horizontal
        justifyContent="space-between"
        flexShrink={1}
        width={lineWidth + column}
        height={column}
        testID={testID}
      >
        <Line
          color={lineColor}
          thickness={lineThickness}
          style={{ top: middle, left: column / 2, right: column / 2 }}
        />
        <Line
          color={markColor}
          thickness={lineThickness}
          style={{ top: middle, left: column / 2, width: markSize }}
        />
        {fractions.map((fraction, index) => {
          const period = periods[index];
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: the payments never change places.
            <Box key={index} width={column} centered justifyContent="center">
              <StyledText {...text} type={textType} testID={`${testID}-percentage-${index}-${fraction}`}>
                {`${fraction}%`}
              </StyledText>
              <Mark color={index === 0 ? markColor : lineColor} size={markSize} />
              <StyledText {...text} type={textType} testID={`${testID}-periods-${index}-${period}`}>
                {period === 0 ? <FormattedMessage {...messages.today} {...text} type={textType} /> : period}
              </StyledText>
            </Box>
          );
        })}
      </Box>
      <FormattedMessage {...messages[time_unit]} {...text} type="Caption" style={UNIT} />
    </Box>
  );
}

/** The unit ("weeks") stands close to the last number, which it belongs to. */
const UNIT = { marginLeft: -10, flexShrink: 0 };

const Line = styled(View)<{ color: ColorName; thickness: number }>`
  position: absolute;
  height: ${({ thickness }) => thickness}px;
  background-color: ${({ theme, color }) => getColorValue({ theme, color, colorMode: 'light' })};
`;

const Mark = styled(View)<{ color: ColorName; size: number }>`
  width: ${({ size }) => size}px;
  height: ${({ size }) => size}px;
  margin: ${GAP}px 0;
  border-radius: ${({ size }) => size}px;
  background-color: ${({ theme, color }) => getColorValue({ theme, color, colorMode: 'light' })};
`;
