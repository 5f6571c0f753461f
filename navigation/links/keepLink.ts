import { keepLaunchLink } from '@/session/secureEntries';
import { APP_SCHEME } from '@/shared/config/appScheme';

/**
 * The session has the system open the link after the unlock. Only by the app's own scheme does it surely come back
 * here: a web address may open in the browser.
 */
export const keepLink = (path: string) => keepLaunchLink(`${APP_SCHEME}://${path}`);
