import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { isValidElement, type ReactNode, useMemo } from 'react';
import { Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsSettled } from '../hooks/useIsSettled';
import { Box } from '../layout/Box';
import { BackButton } from './BackButton';
import { HeaderIcon } from './HeaderIcon';
import type { HeaderOptions, HeaderScreen } from './headerTypes';

interface HeaderBarProps extends HeaderScreen, HeaderOptions {
  /** In the middle. */
  children?: ReactNode;
  /** How much wider than its neighbours the middle is. */
  middleWeight?: number;
  testID?: string;
}

const HEIGHT = 44 + (Platform.OS === 'ios' ? 12 : 16);

/** The bar at the top of a screen, with a back button at its left or a close button at its right. */
export function HeaderBar({
  navigation,
  route,
  onBack,
  left,
  right,
  mode = 'light',
  transparent = false,
  insetsDisabled = false,
  leftIconName = 'ChevronLeft',
  children,
  middleWeight = 1,
  page,
  testID,
}: HeaderBarProps) {
  'use no memo';
  const { top } = useSafeAreaInsets();
  const inset = insetsDisabled ? 0 : top;
  const canLeave = Boolean(onBack) || navigation?.canGoBack();
  const isFocused = useIsFocused();
  // A new object for each visit, since a page that comes back at once would otherwise pass for one that never went.
  const visit = useMemo(() => ({ isFocused, page }), [isFocused, page]);
  // The second half of a double tap on the back button mustn't press that of the page beneath.
  const isSettled = useIsSettled(visit);
  /** While a phone is busy closing a page, `pointerEvents` below comes too late to stop the second tap. */
  const once = (leave?: () => void) => () => {
    if (isSettled) leave?.();
  };
  return (
    <>
      <StatusBar style={mode === 'dark' ? 'light' : 'dark'} />
      <Box
        horizontal
        centered
        ph="m"
        paddingTop={inset}
        minHeight={HEIGHT + inset}
        colorMode={transparent ? undefined : mode}
        // On phones, a change of `pointerEvents` would otherwise take the buttons out and put them back: a screen
        // reader would lose its place.
        collapsable={false}
        pointerEvents={isSettled ? 'auto' : 'box-only'}
        testID={testID}
      >
        <Box flex={1} alignItems="flex-start">
          {isValidElement(left) && left}
          {!left && right !== 'close' && canLeave && (
            <BackButton
              route={route}
              mode={mode}
              iconName={leftIconName}
              onPress={once(onBack ?? navigation?.goBack)}
            />
          )}
        </Box>
        <Box flex={middleWeight} alignItems="center">
          {children}
        </Box>
        <Box flex={1} alignItems="flex-end">
          {isValidElement(right) && right}
          {right === 'close' && (
            <HeaderIcon
              iconName="Close"
              colorMode={mode}
              size={14}
              testID="nav-header-close-btn"
              accessibilityLabel="Close"
              onPress={once(navigation?.goBack)}
            />
          )}
        </Box>
      </Box>
    </>
  );
}
