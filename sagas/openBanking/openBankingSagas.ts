export function* watchOpenBankingSagas() {}
