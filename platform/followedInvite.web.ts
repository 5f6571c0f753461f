import type { takeFollowedInvite as onPhones } from './followedInvite';
import { INVITE_PATH } from './inviteLink';

let isTaken = false;

/** Gives the invite link once: attribution asks again at each sign-in and sign-out, but must not follow it twice. */
export const takeFollowedInvite: typeof onPhones = () => {
  if (isTaken) return;
  isTaken = true;
  // The address that the page was opened with. The app has changed the one in the address bar by now.
  const [opening] = performance.getEntriesByType('navigation');
  const { pathname, searchParams } = new URL(opening?.name ?? window.location.href);
  return pathname === INVITE_PATH ? Object.fromEntries(searchParams) : undefined;
};
