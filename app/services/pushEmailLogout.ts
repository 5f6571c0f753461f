import { ddError, ddInfo, ddWarn } from './logging';

const KNOWN = 'OneSignal: logoutEmail: known error occured: ';
const NOT_LOGGED_IN =
  "Attempted to log out of the user's email with OneSignal. The user does not currently have an email player ID and is not logged in, so it is not possible to log out of the email for this device";

/** Failures that need nobody's attention, by what their text contains. */
const HARMLESS: [text: string, report: () => void][] = [
  [
    'email was not set or already logged out',
    () => ddInfo(`${KNOWN}'email was not set or already logged out'`),
  ],
  [
    NOT_LOGGED_IN,
    () => ddWarn(`${KNOWN}'the user does not currently have an email player ID and is not logged in'`),
  ],
  [
    'Failed due to network failure. Will retry on next sync.',
    () => ddInfo(`${KNOWN}'failed due to network failure'`),
  ],
];

/** Logs how the push service answered the removal of the e-mail: with a text, with {error: text} or with nothing. */
export function logEmailLogout(error?: unknown) {
  if (!error) return ddInfo('OneSignal: logoutEmail: success');
  const text = typeof error === 'string' ? error : (error as { error?: unknown }).error;
  if (typeof text !== 'string') {
    return ddError('OneSignal', { message: 'Failed in logout email, unknown error type', error });
  }
  const harmless = HARMLESS.find(([known]) => text.includes(known));
  if (harmless) return harmless[1]();
  ddError('OneSignal', { message: `Failed in logout email, unknown error occurred: ${text}`, error });
}
