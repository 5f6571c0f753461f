import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, useContext, useId, useLayoutEffect } from 'react';
import { LayerContext } from './Layers';

/**
 * Draws its content over the whole app. Within, navigation works as on the screen that opened it; other contexts of
 * that screen do not reach it.
 */
export function Layer({ children }: { children: ReactNode }) {
  const id = useId();
  const draw = useContext(LayerContext);
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);

  useLayoutEffect(() => {
    draw(
      id,
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
      </NavigationContext>,
    );
  }, [id, draw, navigation, route, children]);

  useLayoutEffect(() => () => draw(id, null), [id, draw]);

  return null;
}
