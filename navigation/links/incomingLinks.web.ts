import { Linking } from 'react-native';
import { showDeviceSheet } from '@/platform/deviceSheet';
import { offerAtConsole } from '@/platform/journal';
import { localOrigin } from '@/platform/localOrigin';
import { APP_SCHEME } from '@/shared/config/appScheme';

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

const isOwn = (link: string) => link.startsWith(`${APP_SCHEME}:`);

const openElsewhere = Linking.openURL.bind(Linking);

/** On a phone the system hands the app's own links back to the app. In a browser they go straight to the listeners. */
async function openLink(link: string) {
  if (isOwn(link)) for (const listener of listeners) listener(link);
  else if (link.startsWith('http')) await openPage(link);
  else return openElsewhere(link);
}

/** Browsers only open a page right after a press. If this comes too late, the customer is asked to press again. */
async function openPage(link: string) {
  // The bank's page keeps its `opener`, to answer the app. Its window has the link as its name, so that a second press
  // opens the same window again.
  const isBank = link.startsWith(`${localOrigin()}/bank/`);
  const open = () => {
    const page = window.open(link, isBank ? link : '_blank');
    if (page && !isBank) page.opener = null;
    return page;
  };
  const sheet = { title: 'Open this page?', text: link, button: 'Open', refusal: 'Close' };
  if (!open() && (await showDeviceSheet(sheet))) open();
}

/** When the customer has finished at the bank, the bank's page sends the link that leads back into the app. */
window.addEventListener('message', ({ origin, source, data }) => {
  if (origin !== localOrigin() || typeof data !== 'string' || !isOwn(data)) return;
  openLink(data);
  (source as Window).close();
});

Linking.openURL = openLink;
offerAtConsole({ openLink });
