/** The invite link that started the app. On phones there is none: local invite links open in the phone's browser. */
export const takeFollowedInvite = (): Record<string, string> | undefined => undefined;
