import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface TabLayerProps {
  isInFront: boolean;
  children: ReactNode;
}

/** Hides a layer by `contentVisibility`, so that the browser needn't lay it out anew when it comes back. */
export const TabLayer = ({ isInFront, children }: TabLayerProps) => (
  <View style={[StyleSheet.absoluteFill, !isInFront && BEHIND]}>{children}</View>
);

const BEHIND = { contentVisibility: 'hidden', zIndex: -1 };
