import type { HostInstance } from 'react-native';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { spacing } from '@/shared/theme/spacing';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { LoadingPlaceholder } from '@/ui/feedback/LoadingPlaceholder';
import { Box } from '@/ui/layout/Box';
import { Divider } from '@/ui/layout/Divider';
import { handleLayout } from '@/ui/layout/handleLayout';
import { StyledText } from '@/ui/text/StyledText';
import type { TypographyVariant } from '@/ui/text/Typography';
import { LARGEST_FONT } from './BalanceSection';
import { Container } from './Container';

/** The placeholder's height with its margins, in points. Most balance cards are just as high. */
export const PLACEHOLDER_HEIGHT = 162;

interface BalancePlaceholderProps {
  /** Called with the height of the digits before the decimal point. */
  onHeight: (height: number) => void;
  onHeightDecimal: (height: number) => void;
}

/** Stands in for the balance card, and measures the digits that it is to show. */
export function BalancePlaceholder({ onHeight, onHeightDecimal }: BalancePlaceholderProps) {
  const isExpressOn = useLDFlag(BooleanFlag.VARBO_EXPRESS_ENABLED);
  return (
    <Container
      m="m"
      mv="m"
      minHeight={PLACEHOLDER_HEIGHT - 2 * spacing.values.m}
      colorMode="light"
      testID="loading-placeholder-available-balance"
    >
      <Box horizontal>
        <MeasuredDigit type="LargeTitle" onHeight={onHeight} testID="hidden-component-whole-part" />
        <MeasuredDigit type="Title3" onHeight={onHeightDecimal} testID="hidden-component-decimal-part" />
        <Box width="100%">
          {!isExpressOn && (
            <>
              <Box horizontal centered pv="xs" mv="s" mh="m">
                <LoadingPlaceholder width={24} height={24} borderRadius={12} m="none" mr="s" />
                <Bar width={174} height={17} />
              </Box>
              <Divider />
            </>
          )}
          <Box horizontal justifyContent="space-between" m="m" mb="s">
            <AmountBars label={119} amount={102} />
            <AmountBars label={93} amount={73} />
          </Box>
          {isExpressOn && (
            <>
              <Divider />
              <Box horizontal justifyContent="space-between">
                <LoadingPlaceholder width={130} height={11} borderRadius={2} />
                <LoadingPlaceholder width={78} height={15} borderRadius={2} />
              </Box>
            </>
          )}
        </Box>
      </Box>
    </Container>
  );
}

interface MeasuredDigitProps {
  type: TypographyVariant;
  onHeight: (height: number) => void;
  testID: string;
}

function MeasuredDigit({ type, onHeight, testID }: MeasuredDigitProps) {
  // Measures before the first frame: if the amounts are known already, the placeholder is never seen.
  const measure = (digit: HostInstance | null) => {
    // Views in unit tests can't be measured.
    const box = digit?.getBoundingClientRect?.();
    if (box) onHeight(box.height);
  };
  return (
    <Box
      ref={measure}
      width={0}
      alignSelf="flex-start"
      opacity={0}
      aria-hidden
      onLayout={handleLayout(onHeight)}
      testID={testID}
    >
      <StyledText type={type} center maxFontSizeMultiplier={LARGEST_FONT}>
        7
      </StyledText>
    </Box>
  );
}

const AmountBars = ({ label, amount }: { label: number; amount: number }) => (
  <Box>
    <Bar width={label} height={11} mt="xs" mb="m" />
    <Bar width={amount} height={24} />
  </Box>
);

const Bar = (props: { width: number; height: number; mt?: 'xs'; mb?: 'm' }) => (
  <LoadingPlaceholder m="none" borderRadius={2} {...props} />
);
