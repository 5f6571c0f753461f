import type { PurchaseUnlockChannel, PurchaseUnlockMethod } from '@/shared/domain/purchase';
import type { AgreementsState } from './agreements/types';
import type { ApprovalsState } from './approvals/types';
import type { CalendarState } from './calendar/types';
import type { PayNowState } from './payNow/types';
import type { ProductsState } from './products/types';
import type { PurchaseDetailsState } from './purchaseDetails/types';
import type { PurchasesListState } from './purchasesList/types';
import type { CurrentRetailer, RetailerState } from './retailer/types';
import type { SnoozeState } from './snooze/types';
import type { StatementsState } from './statements/types';
import type { UnlockState } from './unlock/types';

export interface SpendState
  extends UnlockState,
    ProductsState,
    RetailerState,
    AgreementsState,
    SnoozeState,
    PurchaseDetailsState,
    PurchasesListState,
    ApprovalsState,
    StatementsState,
    PayNowState,
    CalendarState {}

/** The state that outlives a restart. After a sign-out only what `STAYS` in `app/sliceReducers.ts` lists is left. */
export interface SpendPersistState {
  purchasesBannerDeleted: boolean;
  instoreWelcomeShown: boolean;
  varboExpressIntroductionShown: boolean;
  snoozeUnlockedModalShown: boolean;
  mostRecentRetailerUnlockSettings: { method: PurchaseUnlockMethod; rewardEnabled: boolean };
  mostRecentAnywhereUnlockSettings: {
    channel: PurchaseUnlockChannel;
    method: PurchaseUnlockMethod;
    rewardEnabled: boolean;
  };
  currentRetailer: CurrentRetailer | null;
  /** The rewards amount that the dashboard showed last. */
  shownRewardsAmount?: number;
  activeUnlockRewardsOn?: unknown;
}
