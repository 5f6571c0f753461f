import { APP_SCHEME } from '@/shared/config/appScheme';
import { settings } from '@/shared/config/settings';

const { URL_DOMAIN, ATTRIBUTION_HOST } = settings.app;
const { GB: MAIN_DOMAIN, US: SECOND_DOMAIN } = URL_DOMAIN;

const isOurs = (host: string) =>
  host === MAIN_DOMAIN ||
  host === ATTRIBUTION_HOST ||
  [MAIN_DOMAIN, SECOND_DOMAIN].some((domain) => host.endsWith(`.${domain}`));

/** Where in the app a link leads, with its query. Nothing for links to other sites and apps. */
export function pathOfLink(link: string): string | undefined {
  const [, scheme, address = ''] = /^([^:]+):\/\/(.*)$/.exec(link) ?? [];
  if (scheme === APP_SCHEME) return withoutLeadingSlashes(address);
  const [host = ''] = address.split(/[/?#]/, 1);
  return scheme === 'https' && isOurs(host) ? withoutLeadingSlashes(address.slice(host.length)) : undefined;
}

const withoutLeadingSlashes = (path: string) => path.replace(/^\/+/, '');
