/** The invite link that started the app. A phone opens those of the local service in its browser. */
export const takeFollowedInvite = (): Record<string, string> | undefined => undefined;
