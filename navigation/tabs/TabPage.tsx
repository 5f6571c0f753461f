import {
  type ComponentType,
  type ReactNode,
  startTransition,
  useDeferredValue,
  useEffect,
  useState,
} from 'react';
import { useSelector } from 'react-redux';
import { RouteNames } from '@/shared/navigation/routeNames';
import { appSplashScreenHiddenSelector } from '@/state/app/selectors';
import type { TabName } from './tabs';

interface TabPageProps {
  isOpen: boolean;
  children: ReactNode;
}

/** For a tab that is drawn on the first visit, right after the tab bar has reacted, and then kept. */
function DrawnWhenOpened({ isOpen, children }: TabPageProps) {
  const [wasOpened, setWasOpened] = useState(isOpen);
  if (isOpen && !wasOpened) setWasOpened(true);
  return useDeferredValue(wasOpened, false) && children;
}

/** For a tab that opens at once: it is drawn out of sight while the app has nothing else to do, and then kept. */
function DrawnAhead({ isOpen, children }: TabPageProps) {
  const { isDrawn } = useDrawnAhead(isOpen);
  return isDrawn && children;
}

/** For a tab that is also drawn ahead, but starts afresh each time it is opened. */
function AnewEachTime({ isOpen, children }: TabPageProps) {
  const { isDrawn, clear } = useDrawnAhead(isOpen);
  useEffect(() => (isOpen ? clear : undefined), [isOpen, clear]);
  return isDrawn && children;
}

function useDrawnAhead(isOpen: boolean) {
  const isAppShown = useSelector(appSplashScreenHiddenSelector);
  const [isDrawn, setIsDrawn] = useState(isOpen);
  if (isOpen && !isDrawn) setIsDrawn(true);

  useEffect(() => {
    if (isDrawn || !isAppShown) return;
    const idle = requestIdleCallback(() => startTransition(() => setIsDrawn(true)));
    return () => cancelIdleCallback(idle);
  }, [isDrawn, isAppShown]);

  return { isDrawn, clear: () => setIsDrawn(false) };
}

const kinds: Record<TabName, ComponentType<TabPageProps>> = {
  [RouteNames.SHOP_STACK]: DrawnWhenOpened,
  [RouteNames.PURCHASES_STACK]: DrawnWhenOpened,
  [RouteNames.ACCOUNT_STACK]: AnewEachTime,
  [RouteNames.HELP_STACK]: DrawnAhead,
};

/** The content of a tab. `kinds` says when it is drawn. */
export function TabPage({ name, ...page }: TabPageProps & { name: TabName }) {
  const Page = kinds[name];
  return <Page {...page} />;
}
