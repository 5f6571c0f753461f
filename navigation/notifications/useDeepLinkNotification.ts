export function useDeepLinkNotification() {}
