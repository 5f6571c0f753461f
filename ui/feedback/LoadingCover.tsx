import { StyleSheet, View } from 'react-native';
import { useLoaderShown } from '../hooks/useLoaderShown';
import { LoadingIndicator } from './LoadingIndicator';

/** Covers a form while its request is under way. What the customer has typed stays in the form. */
export const LoadingCover = ({ isLoading }: { isLoading: boolean }) =>
  useLoaderShown(isLoading) && (
    <View style={StyleSheet.absoluteFill}>
      <LoadingIndicator fullscreen colorMode="light" />
    </View>
  );
