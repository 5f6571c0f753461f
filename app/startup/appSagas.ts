export function* watchAppSagas() {}
