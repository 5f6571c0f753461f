/** Here null has a meaning of its own: no fee, and nothing to sign. */
const MEANT = ['fees', 'agreements'];

/**
 * A default stands in for what is missing, but not for null, which the back end may send in its place. So answers lose
 * their nulls, but for those of `MEANT`.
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
