import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import styled from 'styled-components/native';
import { APP_COLORS, APP_SHADOWS, GRADIENTS } from '@/shared/theme/legacyPalette';
import type { RefundCandidate } from '@/state/customer/types';
import { TouchArea } from '@/ui/controls/TouchArea';
import { Row } from '@/ui/layout/Row';
import { FormattedCurrency } from '@/ui/text/FormattedCurrency';
import { LegacyStyledText } from '@/ui/text/LegacyStyledText';
import { StyledFormattedDate } from '@/ui/text/StyledFormattedDate';

interface RefundCardProps {
  /** A purchase, or a refund that has found its purchase. */
  purchase: RefundCandidate;
  active: boolean;
  /** Without it the card can't be selected. */
  onPress?: () => void;
}

export function RefundCard({ purchase, active, onPress }: RefundCardProps) {
  const { retailer, currency, amount, date } = purchase;
  return (
    <Card active={active}>
      {active && (
        <LinearGradient
          colors={GRADIENTS.blue}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.gradient}
        />
      )}
      <TouchArea
        onPress={onPress}
        role={onPress ? 'radio' : 'none'}
        aria-checked={onPress && active}
        style={styles.inside}
        testID="refund-card-button"
      >
        <Row alignHorizontal="space-between" alignVertical="center" style={styles.line}>
          <LegacyStyledText type="pbold" color={active ? 'white' : 'black'}>
            {retailer}
          </LegacyStyledText>
          <FormattedCurrency
            currency={currency}
            amount={amount}
            type="Title3"
            color={active ? 'white' : 'black'}
            testID="unmatched-refund-amount"
          />
        </Row>
        <StyledFormattedDate
          value={date}
          year="numeric"
          type="CaptionSmall"
          color={active ? 'white' : 'darkGrey'}
          mt="s"
        />
      </TouchArea>
    </Card>
  );
}

const CORNERS = 12;

const Card = styled(View)<{ active: boolean }>`
  width: 100%;
  border-radius: ${CORNERS}px;
  background-color: ${({ active }) => (active ? APP_COLORS.violet : APP_COLORS.white)};
  box-shadow: ${APP_SHADOWS.cardsShadow8dp};
`;

const styles = StyleSheet.create({
  gradient: { ...StyleSheet.absoluteFill, borderRadius: CORNERS },
  inside: { paddingHorizontal: 12, paddingVertical: 8 },
  line: { columnGap: 8 },
});
