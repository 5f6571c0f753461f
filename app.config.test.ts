import config from './app.config';
import { PAGES } from './navigation/links/linkTargets';
import { pathOfLink } from './navigation/links/pathOfLink';

const registered = config.android?.intentFilters?.flatMap(({ data }) => data ?? []).flat() ?? [];
const all = (part: 'host' | 'pathPrefix') => registered.flatMap(({ [part]: value }) => value ?? []);

test('phones open the app for the web links that it can follow, and for no others', () => {
  const known = ['retailer/', 'retailer_list', ...Object.keys(PAGES)];
  const shortLinks = ['lgb1', 'lus1'];
  expect(all('pathPrefix').sort()).toEqual([...known, ...shortLinks].map((path) => `/${path}`).sort());

  expect(config.ios?.associatedDomains).toEqual(all('host').map((host) => `applinks:${host}`));
  expect(all('host')).toHaveLength(4);
  for (const host of all('host'))
    expect(pathOfLink(`https://${host.replace('*', 'www')}/refer`)).toBe('refer');
});
