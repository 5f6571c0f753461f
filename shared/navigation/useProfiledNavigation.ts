import { useNavigation } from '@react-navigation/native';
import { startTimer } from '@/platform/performanceProfiler';
import type { RouteName } from './routeNames';
import type { Target } from './routeParams';

/** Navigates, and measures how long it takes until the next screen can be used. */
export function useProfiledNavigation() {
  const { navigate } = useNavigation();
  return {
    navigate<Name extends RouteName>(...target: Target<Name>) {
      startTimer({ source: target[0] });
      // The type of the library's `navigate` doesn't accept a generic route name.
      (navigate as (...given: Target<Name>) => void)(...target);
    },
  };
}
