import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { Config } from '@/app/config/buildConfig';
import type { EnvironmentName } from '@/app/config/environments';
import { ddWarn } from '@/app/services/logging';
import { secureStore } from '@/platform/secureStore';
import { LAUNCH_LINK_KEY } from '@/session/launchLink';
import { setAppEnv } from '@/state/app/actions';
import { getLaunchLink, onLink } from '../deepLinks/incomingLinks';
import { pathOfLink } from '../deepLinks/pathOfLink';

/** Links that are not for after a sign-in: they choose an environment, start a sign-up or belong to attribution. */
const NOT_KEPT = ['env', 'signup', 'onelink'];

const ENVIRONMENT_LINK = /^[^/]*\/\/env[^/]*\/(Development|SIT|Staging|Production)(?:\/|$)/;

/** Keeps the link that started the app for the session. In test builds a later link can change the environment. */
export function useDeepLinkEnv() {
  const dispatch = useDispatch();

  useEffect(() => {
    keepLaunchLink().catch((error) => ddWarn('SecureStore: Failed to keep the launch link', { error }));
  }, []);

  useEffect(() => {
    if (!Config.IS_TEST_BUILD) return;
    return onLink((link) => {
      const [, name] = ENVIRONMENT_LINK.exec(link) ?? [];
      if (name) dispatch(setAppEnv(name as EnvironmentName));
    });
  }, [dispatch]);
}

/** The session hands it to the system after the unlock: only the app's own links may come that far. */
async function keepLaunchLink() {
  const link = await getLaunchLink();
  if (!link || !pathOfLink(link) || NOT_KEPT.some((text) => link.includes(text))) return;
  await secureStore.setItem(LAUNCH_LINK_KEY, link);
}
