import { offerAtConsole } from '@/platform/journal';
import { APP_SCHEME } from './pathOfLink';

const ARRIVAL = 'varbo.link';

const launchPath = window.location.pathname + window.location.search;

/** The page's address: /retailer/12 starts the app as that link does on a phone. */
export const getLaunchLink = async () => (launchPath === '/' ? null : `${APP_SCHEME}:/${launchPath}`);

/** No system hands links to a page: they come as events of the window. */
export function onLink(listener: (link: string) => void) {
  const receive = (event: Event) => listener((event as CustomEvent<string>).detail);
  window.addEventListener(ARRIVAL, receive);
  return () => window.removeEventListener(ARRIVAL, receive);
}

/** As if the customer had followed a link into the running app. */
function followLink(link: string) {
  window.dispatchEvent(new CustomEvent(ARRIVAL, { detail: link }));
}

offerAtConsole({ followLink });
