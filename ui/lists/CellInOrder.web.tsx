import { type RefObject, useLayoutEffect, useRef } from 'react';
import { type HostInstance, View, type ViewProps, type ViewStyle } from 'react-native';

interface CellProps extends ViewProps {
  ref: RefObject<HostInstance | null>;
  index: number;
}

/** A recycling list has its cells in any order. Keyboard and screen reader go through them in that of their rows. */
export function CellInOrder({ ref, index, style, onLayout, ...cell }: CellProps) {
  // A browser reports a size late: the cell may show another row by then, and for a row that is gone the list throws.
  const report = useRef(onLayout);
  useLayoutEffect(() => {
    report.current = onLayout;
    return () => {
      report.current = undefined;
    };
  }, [onLayout]);

  const attach = (instance: HostInstance | null) => {
    ref.current = instance;
    const element = instance as HTMLElement | null;
    element?.parentElement?.style.setProperty('reading-flow', 'source-order');
  };
  return (
    <View
      {...cell}
      ref={attach}
      onLayout={(event) => report.current?.(event)}
      style={[style, { readingOrder: String(index) } as ViewStyle]}
    />
  );
}
