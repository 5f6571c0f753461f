const MARK = '...';

/** Shortens a text that is longer than `limit`. It is cut between two words where possible. */
export function shorten(text: string, limit: number): string {
  if (text.length <= limit) return text;
  const beginning = text.slice(0, Math.max(limit - MARK.length, 0));
  const lastBlank = beginning.lastIndexOf(' ');
  const isWhole = text[beginning.length] === ' ' || lastBlank === -1;
  return (isWhole ? beginning : beginning.slice(0, lastBlank)) + MARK;
}
