import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Screen } from 'react-native-screens';

interface TabLayerProps {
  isInFront: boolean;
  children: ReactNode;
}

/** A layer that isn't in front is detached from the screen, so that the phone needn't draw it. */
export const TabLayer = ({ isInFront, children }: TabLayerProps) => (
  <Screen activityState={isInFront ? 2 : 0} style={StyleSheet.absoluteFill}>
    {children}
  </Screen>
);
