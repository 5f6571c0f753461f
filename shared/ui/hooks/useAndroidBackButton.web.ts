/** Browsers have no such button. */
export function useAndroidBackButton(_handler: () => boolean | undefined) {}
