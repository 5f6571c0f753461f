import Constants from 'expo-constants';

const PAGES = ['http', 'https', 'about', 'blob', 'data'];
/** Links with these schemes never open: a foreign page could use them to steer the app, or to reach into the phone. */
const REFUSED = [Constants.expoConfig?.scheme, 'intent', 'file', 'content', 'javascript'];

/** Where a link on a page in a web view may open. */
export function placeOfLink(link: string): 'web view' | 'other app' | 'nowhere' {
  const scheme = /^[a-z][a-z\d+.-]*(?=:)/i.exec(link)?.[0].toLowerCase();
  if (!scheme || REFUSED.includes(scheme)) return 'nowhere';
  return PAGES.includes(scheme) ? 'web view' : 'other app';
}
