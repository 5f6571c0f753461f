export function PlaygroundClearSecureStoreScreen() {
  return null;
}
