import type { HostCountry } from '../countries.ts';

/** What a path's first segment names, where a deployment has a host name. */
export interface Place {
  kind: 'api' | 'assets' | 'outside';
  /** Whose host it is. All that lies outside counts as British. */
  country: HostCountry;
  /** The card-data vault's proxy, before the same back end. */
  vault: boolean;
  /** Below the host. */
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
