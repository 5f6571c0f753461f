/**
 * A default stands in for what is missing, but not for null, which the back end may send in its place. So the app knows
 * no null, but in fees: there it has a meaning of its own.
 */
export function withoutNulls<T>(answer: T): T {
  if (typeof answer !== 'object' || answer === null) return answer;
  for (const [name, value] of Object.entries(answer)) {
    if (name === 'fees') continue;
    if (value === null && !Array.isArray(answer)) delete answer[name as keyof T];
    else withoutNulls(value);
  }
  return answer;
}
