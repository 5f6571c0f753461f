import { ddError, ddInfo, ddWarn } from './logging';

/** Failures that need nobody's attention, by what their text contains. */
const HARMLESS = [
  {
    contains: 'email was not set or already logged out',
    log: ddInfo,
    entry: "OneSignal: logoutEmail: known error occured: 'email was not set or already logged out'",
  },
  {
    contains:
      "Attempted to log out of the user's email with OneSignal. The user does not currently have an email player ID and is not logged in, so it is not possible to log out of the email for this device",
    log: ddWarn,
    entry:
      "OneSignal: logoutEmail: known error occured: 'the user does not currently have an email player ID and is not logged in'",
  },
  {
    contains: 'Failed due to network failure. Will retry on next sync.',
    log: ddInfo,
    entry: "OneSignal: logoutEmail: known error occured: 'failed due to network failure'",
  },
];

/** Logs how the push service answered the removal of the e-mail: with a text, with {error: text} or with nothing. */
export function logEmailLogout(error?: unknown) {
  if (!error) return ddInfo('OneSignal: logoutEmail: success');
  const text = typeof error === 'string' ? error : (error as { error?: unknown }).error;
  if (typeof text !== 'string') {
    return ddError('OneSignal', { message: 'Failed in logout email, unknown error type', error });
  }
  const harmless = HARMLESS.find(({ contains }) => text.includes(contains));
  if (harmless) return harmless.log(harmless.entry);
  ddError('OneSignal', { message: `Failed in logout email, unknown error occurred: ${text}`, error });
}
