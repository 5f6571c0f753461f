import { put } from 'typed-redux-saga';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { TIME_LIMIT } from '@/api/timeLimit';
import { callConfig } from '@/i18n/callConfig';
import { ProductCode } from '@/shared/domain/purchase';
import { latest } from '@/shared/store/operations';
import { fetchPurchaseProducts } from '@/state/spend/products/actions';
import type { PurchaseProduct, PurchaseProducts } from '@/state/spend/products/types';
import { attempt } from '../attempt';
import { bodyOf } from '../bodyOf';
import { messages } from './messages';
import { toPurchaseError } from './toPurchaseError';

export function* purchaseProductsFlow() {
  yield* latest(fetchPurchaseProducts, handleFetchPurchaseProducts);
}

const handleFetchPurchaseProducts = attempt(
  fetchPurchaseProducts,
  function* (payload) {
    const answer = yield* bodyOf(
      client.get<{ products?: Partial<PurchaseProducts> }>(API_URI.SPEND.PRODUCTS, {
        params: { retailerId: payload?.retailerId },
        ...TIME_LIMIT,
      }),
    );
    const products = answer.products && withOurNames(answer.products);
    yield* put(fetchPurchaseProducts.success({ ...answer, products }));
  },
  (error, payload) => toPurchaseError(error, { ...payload }),
);

function withOurNames({ debits = [], loans = [] }: Partial<PurchaseProducts>): PurchaseProducts {
  const payNow = callConfig.formatMessage(messages.payNow);
  return {
    debits: debits.map((product) => ({ ...product, name: payNow })),
    loans: loans.map((product) => ({ ...product, name: nameOfLoan(product) })),
  };
}

function nameOfLoan({ code }: PurchaseProduct): string {
  const isLong = code === ProductCode.PAY_IN_4_OVER_3_MONTHS_25_DOWN;
  return callConfig.formatMessage(isLong ? messages.payOver3Months : messages.payOver6Weeks);
}
