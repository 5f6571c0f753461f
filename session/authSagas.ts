export function* watchAuthSagas() {}
