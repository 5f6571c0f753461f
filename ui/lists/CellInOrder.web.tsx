import { type RefObject, useLayoutEffect, useRef } from 'react';
import { type HostInstance, View, type ViewProps, type ViewStyle } from 'react-native';

interface CellProps extends ViewProps {
  ref: RefObject<HostInstance | null>;
  index: number;
}

/** Lets keyboard and screen reader follow the order of the rows: a recycling list has its cells in any order. */
export function CellInOrder({ ref, index, style, onLayout, ...cell }: CellProps) {
  // A browser reports a size late: by then the cell may show another row, or be gone. The report goes to the row that
  // shows now. If the cell is gone the report is dropped, since the list would throw for a row that it doesn't have.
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
