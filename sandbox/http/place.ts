import type { HostCountry } from '../countries.ts';

/** A request's path, taken apart. Its first segment stands for the host name that the real back end has. */
export interface Place {
  kind: 'api' | 'assets' | 'outside';
  /** The country that the host serves. Always "GB" if `kind` is "outside". */
  country: HostCountry;
  /** Whether the request came through the card-data vault, which passes it on to the same back end. */
  vault: boolean;
  /** The path without the segment that stands for the host. */
  path: string;
}

/** Such as "/us.vgs.api-na-ue1-staging/...": country, a mark for the vault, service, environment. */
const OWN_HOST = /^\/(gb|us)\.(vgs\.)?(api|assets)(?:-[\w-]+)?\.?(\/.*)$/;

export function readPlace(pathname: string): Place {
  const [, country, vault, kind, path = pathname] = OWN_HOST.exec(pathname) ?? [];
  return {
    kind: kind === 'api' || kind === 'assets' ? kind : 'outside',
    country: country === 'us' ? 'US' : 'GB',
    vault: vault !== undefined,
    path,
  };
}
