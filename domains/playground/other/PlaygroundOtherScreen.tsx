export function PlaygroundOtherScreen() {
  return null;
}
