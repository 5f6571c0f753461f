/** Fields in which null has a meaning of its own: no fee, and nothing to sign. */
const MEANT = ['fees', 'agreements'];

/**
 * Removes null fields from an answer, except in the fields of `MEANT`. The back end may send null for a missing value,
 * and a default stands in for a missing field, but not for null.
 */
export function withoutNulls<T>(answer: T): T {
  if (typeof answer !== 'object' || answer === null) return answer;
  for (const [name, value] of Object.entries(answer)) {
    if (MEANT.includes(name)) continue;
    if (value === null && !Array.isArray(answer)) delete answer[name as keyof T];
    else withoutNulls(value);
  }
  return answer;
}
