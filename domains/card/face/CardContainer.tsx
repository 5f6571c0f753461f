import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSmartlookSensitiveRef } from '@/services/sessionRecording';
import { Icon } from '@/ui/icons/Icon';
import { ShrinkToFit } from '../ShrinkToFit';
import { CARD_HEADER_HEIGHT, CARD_HEIGHT, CARD_WIDTH } from './cardSize';

interface CardContainerProps {
  testID?: string;
  children: ReactNode;
}

/** The Varbo card with its colours and logos. The texts on it are passed as `children`. */
export const CardContainer = ({ testID, children }: CardContainerProps) => (
  <ShrinkToFit width={CARD_WIDTH} height={CARD_HEIGHT}>
    <View ref={useSmartlookSensitiveRef(true)} testID={testID} style={styles.card}>
      <LinearGradient {...GROUND} style={styles.layer} />
      <LinearGradient {...SHADE} style={styles.layer} />
      <CardHeader />
      {children}
    </View>
  </ShrinkToFit>
);

const CardHeader = () => (
  <View testID="default-card-header" style={styles.header}>
    <Icon name="VarboLogoFull" width={66} height={CARD_HEADER_HEIGHT} color="white" testID="varbo-logo" />
    <Icon name="Mastercard" width={52} height={CARD_HEADER_HEIGHT} testID="mastercard-logo" />
  </View>
);

const GROUND = { colors: ['#04CFBB', '#3CC776', '#3CC776'], locations: [0, 0.8, 1] } as const;
/** Darkens the card, so that white can be read on it. */
const SHADE = { colors: ['#00332240', '#00332299'] } as const;

const styles = StyleSheet.create({
  card: {
    width: CARD_WIDTH,
    height: CARD_HEIGHT,
    borderRadius: 12,
    boxShadow: '0px 4px 4px rgba(0, 0, 0, 0.1)',
  },
  layer: { ...StyleSheet.absoluteFill, borderRadius: 12 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 16,
    marginHorizontal: 16,
  },
});
