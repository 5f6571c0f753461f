export function* watchInitSDKSagas() {}
