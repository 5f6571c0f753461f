export function* watchIdvSagas() {}
