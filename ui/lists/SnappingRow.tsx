import { type ReactElement, useRef } from 'react';
import { FlatList, useWindowDimensions, View } from 'react-native';
import { spacing } from '@/shared/theme/spacing';
import { useMouseDrag } from '../hooks/useMouseDrag';
import { snapPoint } from './snapPoint';

interface SnappingRowProps<Item> {
  items: readonly Item[];
  keyOf: (item: Item) => string;
  /** In points. */
  itemWidth: number;
  /** Between two items, in points. */
  gap?: number;
  /** On a phone, the distance between two places where the row can rest, in points; by default from item to item. */
  snapInterval?: number;
  renderItem: (item: Item, index: number) => ReactElement;
  testID?: string;
}

/** Room above and below the items for the focus ring, which the row would cut off otherwise. In points. */
const RING = 6;

/** A row that scrolls sideways, and comes to rest with an item at the screen's edge. */
export function SnappingRow<Item>({
  items,
  keyOf,
  itemWidth,
  gap = spacing.values.m,
  snapInterval = itemWidth + gap,
  renderItem,
  testID,
}: SnappingRowProps<Item>) {
  const { width } = useWindowDimensions();
  const interval = itemWidth + gap;
  const row = useRef<FlatList<Item>>(null);
  useMouseDrag(row, interval);

  return (
    <FlatList
      ref={row}
      horizontal
      data={items}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => (
        <View style={[index > 0 && snapPoint, { width: itemWidth }]}>{renderItem(item, index)}</View>
      )}
      // The row's start, rather than its first item: a browser would keep that in place when others come before it.
      ListHeaderComponent={<View style={snapPoint} />}
      ItemSeparatorComponent={() => <View style={{ width: gap }} />}
      snapToInterval={snapInterval}
      keyboardShouldPersistTaps="handled"
      decelerationRate="fast"
      initialNumToRender={Math.ceil(width / interval) + 1}
      maxToRenderPerBatch={3}
      showsHorizontalScrollIndicator={false}
      style={{ marginVertical: -RING }}
      contentContainerStyle={{ paddingVertical: RING, paddingHorizontal: spacing.values.m }}
      testID={testID}
    />
  );
}
