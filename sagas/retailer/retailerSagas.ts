export function* watchRetailerSagas() {}
