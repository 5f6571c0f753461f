import { useNavigation } from '@react-navigation/native';
import { startTimer } from '@/platform/performanceProfiler';
import type { RouteName } from './routeNames';
import type { Target } from './routeParams';

/** Navigates and takes the tap as the start of the next screen's measurement. */
export function useProfiledNavigation() {
  const { navigate } = useNavigation();
  return {
    navigate<Name extends RouteName>(...target: Target<Name>) {
      startTimer({ source: target[0] });
      // The toolkit's type can't be told of a route that isn't known yet.
      (navigate as (...given: Target<Name>) => void)(...target);
    },
  };
}
