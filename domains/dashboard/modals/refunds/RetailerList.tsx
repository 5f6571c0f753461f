import { ScrollView, StyleSheet } from 'react-native';
import type { RefundCandidate, UnmatchedRefund } from '@/state/customer/types';
import { RefundCard } from './RefundCard';

interface RetailerListProps {
  /** The refunds that have found their purchase. */
  lastScreenUnMatchRefunds: UnmatchedRefund[];
  /** The purchases that the refund may belong to. */
  filteredPurchases: RefundCandidate[];
  /** The selected purchase. */
  purchaseTransId?: RefundCandidate['transactionId'];
  isLastScreen: boolean;
  onPress: (transactionId: RefundCandidate['transactionId']) => void;
}

export function RetailerList({
  lastScreenUnMatchRefunds,
  filteredPurchases,
  purchaseTransId,
  isLastScreen,
  onPress,
}: RetailerListProps) {
  return (
    <ScrollView
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.cards}
    >
      {isLastScreen
        ? lastScreenUnMatchRefunds.map((refund) => (
            <RefundCard key={refund.transactionId} purchase={refund} active />
          ))
        : filteredPurchases.map((purchase) => (
            <RefundCard
              key={purchase.transactionId}
              purchase={purchase}
              active={purchase.transactionId === purchaseTransId}
              onPress={() => onPress(purchase.transactionId)}
            />
          ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Wide enough for the shadows of the cards.
  list: { maxHeight: 240, marginHorizontal: -8, marginVertical: 8 },
  cards: { alignItems: 'center', gap: 8, padding: 8 },
});
