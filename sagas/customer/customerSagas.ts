export function* watchCustomerSagas() {}
