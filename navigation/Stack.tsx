import type { ParamListBase } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentProps } from 'react';
import { Platform } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { screenLayout } from './frame/screenLayout';
import { returnToMounted } from './returnToMounted';
import { transitions } from './transitions';

const { Navigator, Screen } = createStackNavigator<ParamListBase>();

interface StackNavigatorProps extends Omit<ComponentProps<typeof Navigator>, 'screenOptions'> {
  screenOptions?: StackNavigationOptions;
}

/** Without these, a screen in a browser could outgrow the window, and would come in without sliding. */
const inBrowser: StackNavigationOptions = { cardStyle: { flex: 1 }, animation: 'slide_from_right' };

/** For customers who want less motion. On an iPhone a swipe still leads back. */
const still: StackNavigationOptions = { ...transitions.none, gestureEnabled: Platform.OS === 'ios' };

function ReturningNavigator({ screenOptions, ...stack }: StackNavigatorProps) {
  const isMotionReduced = useReducedMotion();
  return (
    <Navigator
      UNSTABLE_router={returnToMounted}
      screenLayout={screenLayout}
      screenOptions={{
        ...(Platform.OS === 'web' && inBrowser),
        ...screenOptions,
        ...(isMotionReduced && still),
      }}
      {...stack}
    />
  );
}

/** The stack that the navigators use: `navigate` returns to a screen that is mounted, `push` mounts another copy. */
export const Stack = { Navigator: ReturningNavigator, Screen };
