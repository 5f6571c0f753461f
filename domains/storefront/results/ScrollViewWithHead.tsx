import type { ReactNode } from 'react';
import { ScrollView, type ScrollViewProps, View } from 'react-native';

interface ScrollViewWithHeadProps extends ScrollViewProps {
  /** Scrolls away. */
  banner?: ReactNode;
  /** Comes below the banner, and stays at the top. */
  bar?: ReactNode;
}

/** Scrolls a list with a banner and a bar above its rows. The list's own sticky headers would draw the bar twice. */
export const ScrollViewWithHead = ({ banner, bar, children, ...scrollView }: ScrollViewWithHeadProps) => (
  <ScrollView {...scrollView} stickyHeaderIndices={BAR}>
    <View>{banner}</View>
    <View>{bar}</View>
    {children}
  </ScrollView>
);

const BAR = [1];
