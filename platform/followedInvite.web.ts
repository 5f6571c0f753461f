import type { takeFollowedInvite as onPhones } from './followedInvite';
import { INVITE_PATH } from './inviteLink';

let isTaken = false;

/** Given only once: attribution starts anew at each sign-in and sign-out, and must not follow the link again. */
export const takeFollowedInvite: typeof onPhones = () => {
  if (isTaken) return;
  isTaken = true;
  // The address that the page was opened with. The app has changed the one in the address bar by now.
  const [opening] = performance.getEntriesByType('navigation');
  const { pathname, searchParams } = new URL(opening?.name ?? window.location.href);
  return pathname === INVITE_PATH ? Object.fromEntries(searchParams) : undefined;
};
