export function PlaygroundCountryScreen() {
  return null;
}
