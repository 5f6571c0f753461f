export function useDeepLinkEnv() {}
