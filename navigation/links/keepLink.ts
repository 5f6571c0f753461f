import { ddWarn } from '@/app/services/logging';
import { secureStore } from '@/platform/secureStore';
import { LAUNCH_LINK_KEY } from '@/session/launchLink';
import { APP_SCHEME } from './pathOfLink';

/**
 * The session has the system open the link after the unlock. Only by the app's own scheme does it surely come back
 * here: a web address may open in the browser.
 */
export async function keepLink(path: string) {
  try {
    await secureStore.setItem(LAUNCH_LINK_KEY, `${APP_SCHEME}://${path}`);
  } catch (error) {
    ddWarn('SecureStore: Failed to keep a link', { error });
  }
}
