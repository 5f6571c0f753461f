import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { colors, generateOpacity } from '@/shared/theme/colors';
import { ScrollView } from '@/ui/gestureViews';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';

interface BottomPanelProps {
  /** What the customer should see before pressing the button. It scrolls if it would cover too much of the screen. */
  above?: ReactNode;
  /** The button. */
  children: ReactNode;
  insetBottomEnabled?: boolean;
  testID: string;
}

/** How high `above` gets at most, as a share of the window's height. */
const MOST_ABOVE = 0.37;

/** Stays at the bottom, so that its button is in reach while the customer reads. */
export function BottomPanel({ above, children, insetBottomEnabled = true, testID }: BottomPanelProps) {
  const { height } = useWindowDimensions();
  return (
    <ScreenBox
      colorMode="light"
      justifyContent="center"
      width="100%"
      minHeight={80}
      insetBottomEnabled={insetBottomEnabled}
      style={styles.panel}
      testID={testID}
    >
      {above && <ScrollView style={[styles.above, { maxHeight: MOST_ABOVE * height }]}>{above}</ScrollView>}
      <Box ph="m" pt="m" pb="s">
        {children}
      </Box>
    </ScreenBox>
  );
}

const styles = StyleSheet.create({
  panel: { boxShadow: `0px -4px 10px ${generateOpacity(colors.slate, 0.1)}` },
  above: { flexGrow: 0 },
});
