import { useStore } from 'react-redux';
import { closeTask } from '@/shared/navigation/closeTask';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import type { Target } from '@/shared/navigation/routeParams';
import { setActiveRouter } from '@/state/auth/actions';
import { authActiveRouterSelector } from '@/state/auth/selectors';
import { ActiveRouter } from '@/state/auth/types';
import type { RootState } from '@/state/rootState';

/** Gives a function that leads on from the debit card: guests enter the app, and others go to `place`. */
export function useEnterApp() {
  const { dispatch, getState } = useStore<RootState>();
  return (place: Target = destinations.dashboard()) => {
    if (authActiveRouterSelector(getState()) === ActiveRouter.APP) {
      closeTask();
      navigate(...place);
    } else dispatch(setActiveRouter(ActiveRouter.APP));
  };
}
