import { useDeferredValue } from 'react';
import { ScrollView, View } from 'react-native';
import type { OpenBankingInstitution } from '@/state/settings/types';
import { BankTile } from './BankTile';
import { paintedInSight } from './paintedInSight';

interface BankGridProps {
  banks: OpenBankingInstitution[];
  onChoose: (bank: OpenBankingInstitution) => void;
}

/** How many banks are drawn at first: more than a phone shows at once. */
const FIRST = 16;

/** Draws the first banks at once and the others soon after, so that none is left to draw while the customer scrolls. */
export function BankGrid({ banks, onChoose }: BankGridProps) {
  const drawn = useDeferredValue(banks, banks.slice(0, FIRST));
  return (
    <ScrollView
      style={ALIGNED}
      contentContainerStyle={GRID}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      testID="open-banking-banks"
    >
      {drawn.map((bank) => (
        <View key={bank.id} style={PLACE}>
          <BankTile bank={bank} onPress={() => onChoose(bank)} />
        </View>
      ))}
    </ScrollView>
  );
}

/** Lines the tiles up with the title: each has a margin of 8 at its sides. */
const ALIGNED = { marginHorizontal: -8 };
const GRID = { flexDirection: 'row', flexWrap: 'wrap' } as const;
const PLACE = { width: '50%', ...paintedInSight } as const;
