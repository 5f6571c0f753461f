/** A copy that holds plain data only: whatever JSON can't express is left out. */
export function getSafeObject<Value>(value: Value): Value {
  return JSON.parse(JSON.stringify(value));
}
