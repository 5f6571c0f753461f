import { startOfDay } from 'date-fns';
import { all, fork, join, put, race, type SagaGenerator, select, take } from 'typed-redux-saga';
import { clearAuthHeaders } from '@/api/bearer';
import { closePages } from '@/platform/sdkPages/sdkPages';
import { mixpanelTrack } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { ddInfo } from '@/services/logging';
import { waitForLDIdentify } from '@/session/flagWaits';
import { getDateAsTimestamp } from '@/shared/domain/calendarDates';
import { TrackingScreenName } from '@/shared/domain/tracking';
import type { ApiAction } from '@/shared/store/apiAction';
import { latest } from '@/shared/store/operations';
import { setLastStartupTimestamp } from '@/state/auth/actions';
import { lastStartupTimestampSelector } from '@/state/auth/selectors';
import {
  fetchCustomerPlan,
  fetchCustomerSpend,
  fetchLimitBuilderInfo,
  fetchTransactionDetail,
  fetchUnmatchedRefunds,
} from '@/state/customer/actions';
import { StoresEnum } from '@/state/customer/types';
import { generateFlagSelector } from '@/state/flags/selectors';
import { globalLoaderRequest } from '@/state/globalLoader';
import { appInitialisation, fetchStartupData, initialiseSDKs, refreshStartupData } from '@/state/init';
import {
  fetchDynamicGroups,
  fetchInStoreRetailerGroups,
  fetchRetailerCategories,
  fetchRetailerGroups,
} from '@/state/retailer/actions';
import { fetchBiometricsSettings } from '@/state/settings/actions';
import { fetchPriorSnoozeConfig } from '@/state/spend/snooze/actions';

interface Operation {
  success: { type: string };
  error: { type: string };
}

export function* watchInitSagas() {
  yield* latest(fetchStartupData, handleFetchStartupData);
  yield* latest(refreshStartupData, handleRefreshStartupData);
  yield* latest(appInitialisation, handleAppInitialisation);
}

export function* handleAppInitialisation() {
  // Clears what the last start may have left. A request that still carries its token could have the token renewed, and
  // that would open the app without the lock. An SDK's page or the loader would cover the lock screen.
  clearAuthHeaders();
  closePages();
  yield* put(globalLoaderRequest(false));
  ddInfo('handleAppInitialisation: initialising SDKs...');
  yield* put(initialiseSDKs.start());
  yield* take(initialiseSDKs.success);
  ddInfo('handleAppInitialisation: SDKs initialised');
  yield* put(fetchBiometricsSettings.start());
  yield* put(appInitialisation.success());
}

/** What the dashboard and the storefront need first, fetched as soon as the customer is known. */
export function* handleFetchStartupData() {
  const needed = [
    fetchCustomerSpend,
    fetchCustomerPlan,
    fetchTransactionDetail,
    fetchDynamicGroups,
    fetchRetailerGroups,
    fetchUnmatchedRefunds,
    fetchRetailerCategories,
  ];
  // Waiting begins before the fetches do: an answer may come while the flags are still on their way.
  const outcome = yield* fork(waitForAll, needed, [...needed, fetchInStoreRetailerGroups]);
  yield* put(fetchCustomerSpend.start());
  yield* put(fetchCustomerPlan.start());
  yield* put(fetchTransactionDetail.start());
  yield* put(fetchDynamicGroups.start());
  yield* put(fetchRetailerGroups.start());
  yield* put(fetchInStoreRetailerGroups.start(StoresEnum.INSTORE));
  yield* put(fetchUnmatchedRefunds.start());
  yield* put(fetchRetailerCategories.start());

  yield* waitForLDIdentify();
  if (yield* select(generateFlagSelector(BooleanFlag.SNOOZE_ENABLED)))
    yield* put(fetchPriorSnoozeConfig.start());
  if (yield* select(generateFlagSelector(BooleanFlag.LIMIT_BUILDER))) {
    yield* put(fetchLimitBuilderInfo.start({ startup: true }));
  }
  yield* end(fetchStartupData, yield* join(outcome));
}

/** What may have changed while the app was in the background. The storefront is fetched anew once a day. */
export function* handleRefreshStartupData() {
  const lastStartup = yield* select(lastStartupTimestampSelector);
  const isStale = lastStartup < getDateAsTimestamp(startOfDay(new Date()));
  const needed: Operation[] = [fetchCustomerPlan, fetchTransactionDetail, fetchDynamicGroups];
  if (isStale) needed.push(fetchRetailerGroups);

  const outcome = yield* fork(waitForAll, needed, needed);
  yield* put(fetchCustomerPlan.start());
  yield* put(fetchTransactionDetail.start());
  yield* put(fetchDynamicGroups.start());
  if (isStale) {
    yield* put(fetchRetailerGroups.start());
    mixpanelTrack('retailer_groups_refreshed', {
      reason: 'More than a day has past and app resumed from background',
      screen_name: TrackingScreenName.STOREFRONT,
      event: 'handleRefreshStartupData',
    });
  }
  yield* end(refreshStartupData, yield* join(outcome));
}

/** True once all `needed` operations have succeeded, false if one of the `decisive` ones fails before that. */
function* waitForAll(needed: Operation[], decisive: Operation[]): SagaGenerator<boolean> {
  const { failed } = yield* race({
    done: all(needed.map(({ success }) => take(success.type))),
    failed: take(decisive.map(({ error }) => error.type)),
  });
  return !failed;
}

function* end(operation: ApiAction, succeeded: boolean) {
  if (!succeeded) {
    yield* put(operation.error());
    return;
  }
  yield* put(setLastStartupTimestamp(getDateAsTimestamp(new Date())));
  yield* put(operation.success());
}
