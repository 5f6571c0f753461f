import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { navigate } from '@/shared/navigation/navigation';
import { clearInitialRoute } from '@/state/auth/actions';
import { authInitialRouteSelector } from '@/state/auth/selectors';

/** Opens, once, the screen that a customer signed in for. */
export function useInitialRoute() {
  const dispatch = useDispatch();
  const route = useSelector(authInitialRouteSelector);
  useEffect(() => {
    if (!route) return;
    navigate(route);
    dispatch(clearInitialRoute());
  }, [dispatch, route]);
}
