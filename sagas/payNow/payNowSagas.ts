export function* payNowFlow() {}
