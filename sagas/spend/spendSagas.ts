import { fork } from 'typed-redux-saga';
import { payNowFlow } from '../payNow/payNowSagas';
import { agreementsFlow } from './agreementsFlow';
import { annualStatementFlow } from './annualStatementFlow';
import { autoBillingFlow } from './autoBillingFlow';
import { declinesFlow } from './declinesFlow';
import { purchaseProductsFlow } from './purchaseProductsFlow';
import { purchaseUnlockFlow } from './purchaseUnlockFlow';
import { securePaymentConfirmationFlow } from './securePaymentConfirmationFlow';
import { snoozeFlow } from './snoozeFlow';
import { transactionDetailsFlow } from './transactionDetailsFlow';

/** Everything about purchases: agreeing to their terms, making them, paying them back and looking them up. */
export function* watchSpendSagas() {
  yield* fork(agreementsFlow);
  yield* fork(purchaseUnlockFlow);
  yield* fork(snoozeFlow);
  yield* fork(securePaymentConfirmationFlow);
  yield* fork(transactionDetailsFlow);
  yield* fork(payNowFlow);
  yield* fork(autoBillingFlow);
  yield* fork(purchaseProductsFlow);
  yield* fork(annualStatementFlow);
  yield* fork(declinesFlow);
}
