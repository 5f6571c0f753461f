import { BottomTabBarHeightCallbackContext, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { Box } from '@/shared/ui/layout/Box';
import { handleLayout } from '@/shared/ui/layout/handleLayout';
import { spacing } from '@/shared/ui/theme/spacing';
import { TabButton } from './TabButton';
import { useTabPress } from './useTabPress';

export function BottomTabBar({ state, descriptors, navigation }: BottomTabBarProps) {
  const { bottom } = useSafeAreaInsets();
  // The screens are told, in place of the toolkit's own guess.
  const reportHeight = useContext(BottomTabBarHeightCallbackContext);
  const { chosen, press, longPress } = useTabPress(navigation);
  const shown = chosen ?? state.routes[state.index]?.name;
  return (
    <Row
      paddingBottom={bottom || spacing.values.s}
      onLayout={handleLayout((height) => reportHeight?.(height))}
    >
      <Box horizontal alignItems="flex-end" mt="s" role="tablist">
        {state.routes.map((route) => (
          <TabButton
            key={route.key}
            route={route}
            isFocused={route.name === shown}
            testID={descriptors[route.key]?.options.tabBarButtonTestID}
            onPress={press}
            onLongPress={longPress}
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
