export function* watchLoggerSagas() {}
