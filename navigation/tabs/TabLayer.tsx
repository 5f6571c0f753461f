import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Screen } from 'react-native-screens';

interface TabLayerProps {
  isInFront: boolean;
  children: ReactNode;
}

/** The phone takes layers that are not in front out of its memory. */
export const TabLayer = ({ isInFront, children }: TabLayerProps) => (
  <Screen activityState={isInFront ? 2 : 0} style={StyleSheet.absoluteFill}>
    {children}
  </Screen>
);
