export function* watchNotificationActionSagas() {}
