import { Linking } from 'react-native';
import { offerAtConsole } from '@/platform/journal';
import { APP_SCHEME } from './pathOfLink';

const launchPath = window.location.pathname + window.location.search;

/** The page's address: /retailer/12 starts the app as that link does on a phone. */
export const getLaunchLink = async () => (launchPath === '/' ? null : `${APP_SCHEME}:/${launchPath}`);

const listeners = new Set<(link: string) => void>();

export function onLink(listener: (link: string) => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

const openElsewhere = Linking.openURL.bind(Linking);

/** A phone brings the app's own links back to it. In a browser they never leave the page. */
async function openLink(link: string) {
  if (!link.startsWith(`${APP_SCHEME}:`)) return openElsewhere(link);
  for (const listener of listeners) listener(link);
}

Linking.openURL = openLink;
offerAtConsole({ openLink });
