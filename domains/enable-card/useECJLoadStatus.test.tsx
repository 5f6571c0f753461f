import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { CountryCode } from '@/shared/domain/country';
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
  const app = startSagas([], { state: { app: { country }, customer: { customerPlan: {} } } });
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={app.store}>{children}</Provider>;
  const { result } = await renderHook(() => useECJLoadStatus(journey), { wrapper });
  const report = ({ loadingKey }: { loadingKey: string }, status: string) =>
    act(async () => app.dispatch({ type: `${loadingKey}_API_${status}`, payload: {} }));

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
