/** A copy that holds plain data only: what JSON can't say is left out. */
export function getSafeObject<Value>(value: Value): Value {
  return JSON.parse(JSON.stringify(value));
}
