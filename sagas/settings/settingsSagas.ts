export function* watchSettingsSagas() {}
