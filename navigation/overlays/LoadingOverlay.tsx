import { StatusBar } from 'expo-status-bar';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { useTheme } from 'styled-components/native';
import { useLoading } from '@/shared/store/useRequestState';
import { LoadingIndicator } from '@/shared/ui/feedback/LoadingIndicator';
import { Box } from '@/shared/ui/layout/Box';
import { deactivateAccount } from '@/state/customer/actions';
import { globalLoaderSelector } from '@/state/globalLoader/selectors';
import { registerEmail } from '@/state/signUp/actions';
import { useSlowLoaderWarning } from './useSlowLoaderWarning';

/** Covers every screen while the customer can only wait. */
export function LoadingOverlay() {
  const { colors } = useTheme();
  const isLoaderOn = useSelector(globalLoaderSelector);
  const isRequestRunning = useLoading(deactivateAccount.loadingKey, registerEmail.loadingKey);
  useSlowLoaderWarning(isLoaderOn);

  if (!isLoaderOn && !isRequestRunning) return null;
  return (
    <>
      <StatusBar style="light" />
      <Box
        style={StyleSheet.absoluteFill}
        backgroundColor={colors.highOpacity.slate}
        role="status"
        accessibilityViewIsModal
        testID="loading-overlay"
      >
        <LoadingIndicator fullscreen />
      </Box>
    </>
  );
}
