export function PlaygroundFlagsScreen() {
  return null;
}
