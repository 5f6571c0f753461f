export function* watchInitSagas() {}
