import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { useTheme } from 'styled-components/native';
import { useLoading } from '@/shared/store/useRequestState';
import { deactivateAccount } from '@/state/customer/actions';
import { globalLoaderSelector } from '@/state/globalLoader';
import { registerEmail } from '@/state/signUp/actions';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { AbsoluteOpacityContainer } from '@/ui/layout/AbsoluteOpacityContainer';
import { Beneath } from '@/ui/overlays/Beneath';
import { Dialog } from '@/ui/overlays/Dialog';
import { useSlowLoaderWarning } from './useSlowLoaderWarning';

/** Lies over the screens while the customer can only wait: nothing there can be reached until it has gone. */
export function LoadingOverlay({ children }: { children?: ReactNode }) {
  const { colors } = useTheme();
  const isLoaderOn = useSelector(globalLoaderSelector);
  const isRequestRunning = useLoading(deactivateAccount.loadingKey, registerEmail.loadingKey);
  const isShown = isLoaderOn || isRequestRunning;
  useSlowLoaderWarning(isLoaderOn);

  return (
    <>
      <Beneath covered={isShown} style={styles.screens}>
        {children}
      </Beneath>
      <AbsoluteOpacityContainer
        pointerEvents="none"
        backgroundColor={colors.highOpacity.slate}
        // Darkens at once but lifts slowly: the next page or dialog comes a moment after the loader has gone.
        style={{
          opacity: isShown ? 1 : 0,
          transitionProperty: 'opacity',
          transitionDuration: isShown ? 0 : 300,
          transitionTimingFunction: 'ease-in',
        }}
      />
      {isShown && (
        <Dialog onClose={stay} label="Loading" testID="loading-overlay">
          <StatusBar style="light" />
          <LoadingIndicator fullscreen />
        </Dialog>
      )}
    </>
  );
}

const stay = () => {};

const styles = StyleSheet.create({ screens: { flex: 1 } });
