export function* watchSpendSagas() {}
