export function* watchCardSagas() {}
