export function PlaygroundFastTravelScreen() {
  return null;
}
