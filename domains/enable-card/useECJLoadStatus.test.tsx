import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { CountryCode } from '@/shared/domain/country';
import type { CustomerPlan } from '@/shared/domain/customerRecords';
import { ProductCode } from '@/shared/domain/purchase';
import { fetchCustomerPlan, fetchCustomerSpend } from '@/state/customer/actions';
import {
  fetchHasSignedAnyRca,
  fetchLatestLoanAgreementVersion,
  fetchLatestRCAAgreementVersion,
} from '@/state/spend/agreements/actions';
import { fetchPurchaseProducts } from '@/state/spend/products/actions';
import { fetchRetailer } from '@/state/spend/retailer/actions';
import { startSagas } from '@/testing/startSagas';
import { useECJLoadStatus } from './useECJLoadStatus';

type Journey = Parameters<typeof useECJLoadStatus>[0];

const rca = [fetchHasSignedAnyRca, fetchLatestRCAAgreementVersion];
const newJourney = { unlockActive: false, isNewECJ: true };

async function load(country: CountryCode, journey: Journey, customerPlan: CustomerPlan = {}) {
  const app = startSagas([], {
    state: { app: { country }, customer: { customerSpend: { currency: 'USD' }, customerPlan } },
  });
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={app.store}>{children}</Provider>;
  const { result } = await renderHook(() => useECJLoadStatus(journey), { wrapper });
  const report = ({ loadingKey }: { loadingKey: string }, status: string, payload = {}) =>
    act(async () => app.dispatch({ type: `${loadingKey}_API_${status}`, payload }));
  return { result, report };
}

test.each<[string, CountryCode, Journey, { loadingKey: string }[]]>([
  ['the agreement in Britain', CountryCode.GB, newJourney, rca],
  ['the agreement in Ireland', CountryCode.IE, newJourney, rca],
  [
    'the agreement and the plan in the US',
    CountryCode.US,
    newJourney,
    [fetchLatestLoanAgreementVersion, fetchCustomerPlan],
  ],
  ['nothing more once unlocked', CountryCode.GB, { unlockActive: true, isNewECJ: true }, []],
  ["the shop's record in the older flow", CountryCode.GB, { unlockActive: true }, [fetchRetailer]],
])('besides the spend record, a purchase waits for %s', async (_, country, journey, others) => {
  const { result, report } = await load(country, journey);
  for (const operation of [fetchCustomerSpend, ...others]) {
    expect(result.current).toMatchObject({ loading: false, success: false });
    await report(operation, 'REQUEST');
    expect(result.current.loading).toBe(true);
    await report(operation, 'SUCCESS');
  }
  // The products are still missing. If they can't be fetched, two others stand in for them.
  expect(result.current.success).toBe(false);
  await report(fetchPurchaseProducts, 'ERROR');
  expect(result.current).toMatchObject({ loading: false, success: true, error: false });

  for (const operation of [fetchCustomerSpend, ...others]) {
    await report(operation, 'ERROR');
    expect(result.current).toMatchObject({ loading: false, success: true, error: true });
    await report(operation, 'SUCCESS');
    expect(result.current.error).toBe(false);
  }
  if (!journey.unlockActive) return;
  await report(fetchLatestRCAAgreementVersion, 'ERROR');
  expect(result.current.error).toBe(false);
});

test('in the US a purchase can begin with the known plan only if the products split the price in the same way', async () => {
  const splitting = (downPayment: number) => {
    const code = ProductCode.PAY_IN_4_OVER_6_WEEKS_25_DOWN;
    return { products: { debits: [], loans: [{ code, name: '', status: { allowed: true }, downPayment }] } };
  };
  const { result, report } = await load(CountryCode.US, newJourney, { firstInstalmentFraction: 0.25 });
  await report(fetchCustomerSpend, 'SUCCESS');
  await report(fetchLatestLoanAgreementVersion, 'SUCCESS');
  await report(fetchCustomerPlan, 'ERROR');
  const blocked = { success: false, error: true };
  for (const [status, products] of [
    ['ERROR', undefined],
    ['SUCCESS', splitting(0.5)],
  ] as const) {
    await report(fetchPurchaseProducts, status, products);
    expect(result.current).toMatchObject(blocked);
  }
  await report(fetchPurchaseProducts, 'SUCCESS', splitting(0.25));
  expect(result.current).toMatchObject({ success: true, error: false });

  // The customer has begun. Now only a plan that no longer holds stops them.
  await report(fetchPurchaseProducts, 'ERROR');
  expect(result.current.error).toBe(false);
  await report(fetchPurchaseProducts, 'SUCCESS', splitting(0.5));
  expect(result.current.error).toBe(true);

  // While the new plan loads, nobody can choose by the old one.
  await report(fetchCustomerPlan, 'REQUEST');
  expect(result.current).toMatchObject({ success: false, error: false });
  await report(fetchCustomerPlan, 'SUCCESS', { firstInstalmentFraction: 0.5 });
  expect(result.current).toMatchObject({ success: true, error: false });
});
