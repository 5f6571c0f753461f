export function getUserAgent(locale = 'en-GB'): string {
  return `VarboApp/0.0.0 Locale/${locale}`;
}
