import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface TabLayerProps {
  isInFront: boolean;
  children: ReactNode;
}

/** A browser that hides a layer this way needn't work out its views anew when it comes back. */
export const TabLayer = ({ isInFront, children }: TabLayerProps) => (
  <View style={[StyleSheet.absoluteFill, !isInFront && BEHIND]}>{children}</View>
);

const BEHIND = { contentVisibility: 'hidden', zIndex: -1 };
