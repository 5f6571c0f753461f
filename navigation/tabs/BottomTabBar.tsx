import { useIsFocused } from '@react-navigation/native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { spacing } from '@/shared/theme/spacing';
import { useIsSettled } from '@/ui/hooks/useIsSettled';
import { Box } from '@/ui/layout/Box';
import { handleLayout } from '@/ui/layout/handleLayout';
import { TabButton } from './TabButton';
import type { PressedTab } from './useTabPress';

interface BottomTabBarProps {
  routes: PressedTab['route'][];
  inFront?: string;
  onPress: (tab: PressedTab) => void;
  onLongPress: (tab: PressedTab) => void;
  onHeight: (height: number) => void;
}

export function BottomTabBar({ routes, inFront, onPress, onLongPress, onHeight }: BottomTabBarProps) {
  const { bottom } = useSafeAreaInsets();
  // The button that closed a page may have lain over a tab: the second half of a double tap must not open that.
  const isSettled = useIsSettled(useIsFocused());
  return (
    <Row
      paddingBottom={bottom || spacing.values.s}
      onLayout={handleLayout(onHeight)}
      // Keeps the buttons where they are when `pointerEvents` changes. See `HeaderBar`.
      collapsable={false}
      pointerEvents={isSettled ? 'auto' : 'box-only'}
    >
      <Box horizontal alignItems="flex-end" mt="s" role="tablist">
        {routes.map((route) => (
          <TabButton
            key={route.key}
            route={route}
            isFocused={route.name === inFront}
            onPress={onPress}
            onLongPress={onLongPress}
          />
        ))}
      </Box>
    </Row>
  );
}

const Row = styled(Box).attrs({ colorMode: 'light' })`
  border-top-width: 2px;
  border-top-color: ${({ theme }) => theme.colors.lightGrey};
`;
