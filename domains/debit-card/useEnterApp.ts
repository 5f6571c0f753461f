import { useStore } from 'react-redux';
import { closeTask } from '@/shared/navigation/closeTask';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import type { Target } from '@/shared/navigation/routeParams';
import { setActiveRouter } from '@/state/auth/actions';
import { authActiveRouterSelector } from '@/state/auth/selectors';
import { ActiveRouter } from '@/state/auth/types';
import type { RootState } from '@/state/rootState';

/** Gives what leaves the debit card behind: a guest comes into the app, and who is there already to this place. */
export function useEnterApp() {
  const { dispatch, getState } = useStore<RootState>();
  return (place: Target = destinations.dashboard()) => {
    if (authActiveRouterSelector(getState()) === ActiveRouter.APP) {
      closeTask();
      navigate(...place);
    } else dispatch(setActiveRouter(ActiveRouter.APP));
  };
}
