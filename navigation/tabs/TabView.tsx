import type { ParamListBase, TabNavigationState } from '@react-navigation/native';
import { type ReactElement, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenContainer } from 'react-native-screens';
import { Box } from '@/ui/layout/Box';
import { TabBarHeight } from '@/ui/layout/TabBarHeight';
import { BottomTabBar } from './BottomTabBar';
import { TabLayer } from './TabLayer';
import { TabPage } from './TabPage';
import type { TabName } from './tabs';
import { type TabsNavigation, useTabPress } from './useTabPress';

interface TabViewProps {
  state: TabNavigationState<ParamListBase>;
  descriptors: Record<string, { render(): ReactElement }>;
  navigation: TabsNavigation;
}

/**
 * A tap shows the other tab at once. The navigation state only follows a moment later, because the whole app reacts to
 * it.
 */
export function TabView({ state, descriptors, navigation }: TabViewProps) {
  // Until the bar is measured, it counts as high as the inset behind it: no screen above it leaves room for that inset.
  const [barHeight, setBarHeight] = useState(useSafeAreaInsets().bottom);
  const { chosen, press, longPress } = useTabPress(navigation);
  const inFront = chosen ?? state.routes[state.index]?.name;
  const pages = state.routes.map(({ key, name }, index) => ({
    key,
    name,
    page: (
      <TabPage name={name as TabName} isOpen={index === state.index}>
        {descriptors[key]?.render()}
      </TabPage>
    ),
  }));
  return (
    <Box expanded>
      <TabBarHeight value={barHeight}>
        {/* On phones this container hides the layers that aren't in front. They have to be its direct children. */}
        <ScreenContainer hasTwoStates style={styles.layers}>
          {pages.map(({ key, name, page }) => (
            <TabLayer key={key} isInFront={name === inFront}>
              {page}
            </TabLayer>
          ))}
        </ScreenContainer>
      </TabBarHeight>
      <BottomTabBar
        routes={state.routes}
        inFront={inFront}
        onPress={press}
        onLongPress={longPress}
        onHeight={setBarHeight}
      />
    </Box>
  );
}

const styles = StyleSheet.create({ layers: { flex: 1, overflow: 'hidden' } });
