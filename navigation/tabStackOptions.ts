import type { StackNavigationOptions } from '@react-navigation/stack';
import { Platform } from 'react-native';
import { androidNavigationTransitionOverride } from './androidNavigationTransitionOverride';
import { routeTitleHeader } from './headers';

/** What the stacks in the tabs have in common. */
export const tabStackOptions: StackNavigationOptions = {
  header: routeTitleHeader(),
  ...(Platform.OS === 'android' && {
    headerMode: 'screen',
    cardStyleInterpolator: androidNavigationTransitionOverride,
  }),
};
