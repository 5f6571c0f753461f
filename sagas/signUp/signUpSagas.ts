export function* watchSignUpSagas() {}
