export function parseRetailerListDeeplink(link: string) {
  const query = Object.fromEntries(new URLSearchParams(link.split('?')[1]));
  return Object.keys(query).length ? { title: 'Search results', ...query } : undefined;
}
