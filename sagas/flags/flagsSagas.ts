export function* watchFlagsSagas() {}
