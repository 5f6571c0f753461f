import type { ReactNode } from 'react';
import { ScrollView, type ScrollViewProps, View } from 'react-native';

interface ScrollViewWithHeadProps extends ScrollViewProps {
  /** Scrolls away. */
  banner?: ReactNode;
  /** Follows it, and stays at the top. */
  bar?: ReactNode;
}

/** For a list with a head: by the list's own means, what stays at the top would be drawn a second time. */
export const ScrollViewWithHead = ({ banner, bar, children, ...scrollView }: ScrollViewWithHeadProps) => (
  <ScrollView {...scrollView} stickyHeaderIndices={BAR}>
    <View>{banner}</View>
    <View>{bar}</View>
    {children}
  </ScrollView>
);

const BAR = [1];
