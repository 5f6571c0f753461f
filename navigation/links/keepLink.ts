import { keepLaunchLink } from '@/session/secureEntries';
import { APP_SCHEME } from '@/shared/config/appScheme';

/**
 * Once the customer is in, the session asks the system to open the link. With the app's own scheme it is sure to come
 * back to the app, while a web address might open in the browser.
 */
export const keepLink = (path: string) => keepLaunchLink(`${APP_SCHEME}://${path}`);
