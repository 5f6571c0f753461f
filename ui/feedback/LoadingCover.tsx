import { StyleSheet, View } from 'react-native';
import { LoadingIndicator } from './LoadingIndicator';

/** Lies over a form while its customer waits for the answer. What they typed stays. */
export const LoadingCover = () => (
  <View style={StyleSheet.absoluteFill}>
    <LoadingIndicator fullscreen colorMode="light" />
  </View>
);
