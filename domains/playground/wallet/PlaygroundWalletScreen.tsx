export function PlaygroundWalletScreen() {
  return null;
}
