import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { Config } from '@/shared/config/buildConfig';
import type { EnvironmentName } from '@/shared/config/environments';
import { settings } from '@/shared/config/settings';
import { setAppEnv } from '@/state/app/actions';
import { getLaunchLink, onLink } from './incomingLinks';
import { keepLink } from './keepLink';
import { pathOfLink } from './pathOfLink';

/** Links that aren't kept until after a sign-in: they choose an environment, start a sign-up or serve attribution. */
const NOT_KEPT = ['env', 'signup', 'onelink', settings.app.ATTRIBUTION_HOST];

const ENVIRONMENT_LINK = /^[^/]*\/\/env[^/]*\/(Development|SIT|Staging|Production)(?:\/|$)/;

/** Keeps the launch link for the session to open. In test builds a later link can change the environment. */
export function useDeepLinkEnv() {
  const dispatch = useDispatch();

  useEffect(() => {
    getLaunchLink().then((link) => {
      const path = link && pathOfLink(link);
      if (!path) return;
      // The query doesn't count: there "env" may be a part of any word, such as "Denver".
      const [address = ''] = link.split(/[?#]/);
      if (!NOT_KEPT.some((text) => address.includes(text))) keepLink(path);
    });
  }, []);

  useEffect(() => {
    if (!Config.IS_TEST_BUILD) return;
    return onLink((link) => {
      const [, name] = ENVIRONMENT_LINK.exec(link) ?? [];
      if (name) dispatch(setAppEnv(name as EnvironmentName));
    });
  }, [dispatch]);
}
