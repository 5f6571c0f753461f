import { getActionFromState } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { ddInfo } from '@/app/services/logging';
import { navigationRef } from '@/shared/domain/navigation';
import { fetchRetailers } from '@/state/retailer/actions';
import { isChoosingPasscode } from '../links/isChoosingPasscode';
import { forgetLink, keepLink } from '../links/keptLink';
import { Scene } from '../scene';
import { getLaunchLink, onLink } from './incomingLinks';
import { type LinkTarget, linkConfig, targetOf } from './linkTargets';
import { pathOfLink } from './pathOfLink';

/** Opens what links lead to. Gives what to do whenever the open screens change. */
export function useDeepLinks(scene: Scene) {
  const dispatch = useDispatch();
  const early = useRef<string>(undefined);
  const isStarted = useRef(false);

  /** Tells whether the link has opened a screen. */
  const receive = useEffectEvent((link: string) => {
    const path = pathOfLink(link) ?? '';
    const target = targetOf(path);
    if (!target) ddInfo('DeepLinks: a link leads nowhere');
    else if (scene === Scene.AWAITING_REAUTH) keepLink(path);
    else if (navigationRef.isReady() && !isChoosingPasscode()) return open(target);
    else early.current = link;
    return false;
  });

  /** Screens of another scene stay closed. */
  const open = ({ state, filters }: LinkTarget) => {
    const { key, routeNames = [] } = navigationRef.getRootState() ?? {};
    const action = getActionFromState(state, linkConfig);
    if (!action || !state.routes.every(({ name }) => routeNames.includes(name))) return false;
    if (filters) dispatch(fetchRetailers.start(filters));
    navigationRef.dispatch({ ...action, target: key });
    return true;
  };

  useEffect(() => onLink(receive), []);

  // Once a customer is in, the session follows the link that started the app. What a guest can open, opens here.
  useEffect(() => {
    if (scene === Scene.NONE || isStarted.current) return;
    isStarted.current = true;
    if (scene !== Scene.ONBOARDING) return;
    getLaunchLink().then((link) => {
      if (link && receive(link)) forgetLink();
    });
  }, [scene]);

  return function followEarlyLink() {
    const link = early.current;
    early.current = undefined;
    if (link) receive(link);
  };
}
