import type { takeFollowedInvite as onPhones } from './followedInvite';
import { INVITE_PATH } from './inviteLink';

let isTaken = false;

/** Once: a service that starts again tells nothing new. */
export const takeFollowedInvite: typeof onPhones = () => {
  if (isTaken) return;
  isTaken = true;
  // The address that the page was opened with: by now the app has given it another.
  const [opening] = performance.getEntriesByType('navigation');
  const { pathname, searchParams } = new URL(opening?.name ?? window.location.href);
  return pathname === INVITE_PATH ? Object.fromEntries(searchParams) : undefined;
};
