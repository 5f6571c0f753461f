import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useOverduePaymentsBanner } from '@/domains/purchases/useOverduePaymentsBanner';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { PaymentOptionsMultiple } from '@/shared/domain/payment';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { useLoading } from '@/shared/store/useRequestState';
import { fetchDebitCardDetails, fetchTransactionDetail } from '@/state/customer/actions';
import { useLDFlag } from '@/state/flags/useLDFlag';
import type { RootState } from '@/state/rootState';
import { setPayNowModalOpened, setPayNowOptionSelected } from '@/state/spend/payNow/actions';
import { SEVERAL_PURCHASES } from '@/state/spend/payNow/types';
import { getViewedSelector } from '@/state/viewed/selectors';
import { VIEWED_ITEM } from '@/state/viewed/types';
import type { DashboardBanner } from '@/ui/banners/DashboardBanner';
import { useAddToWalletBanner } from './useAddToWalletBanner';
import { useDRABlockBanner } from './useDRABlockBanner';
import { useExpiredDebitCardBanner } from './useExpiredDebitCardBanner';
import { useOpenBankingBanner } from './useOpenBankingBanner';
import { useOutstandingTasksBanner } from './useOutstandingTasksBanner';
import { useReferAFriendBanner } from './useReferAFriendBanner';

/** Milliseconds until the first banner. By then most of the records that decide on it have been fetched. */
const FIRST_BANNER_AFTER = 1000;

/** The one banner that the dashboard shows. What the customer has to do comes before what they may do. */
export function useBanners(hideOutstandingTasks?: boolean): DashboardBanner | undefined {
  const dispatch = useDispatch();
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setReady(true), FIRST_BANNER_AFTER);
    return () => clearTimeout(timer);
  }, []);

  const payOverdue = () => {
    dispatch(setPayNowModalOpened(SEVERAL_PURCHASES));
    dispatch(setPayNowOptionSelected(PaymentOptionsMultiple.PayOverdue));
    navigate(...destinations.upcomingPurchases);
  };
  const outstandingTasks = useOutstandingTasksBanner(hideOutstandingTasks);
  const { expired, expiresSoon } = useExpiredDebitCardBanner();
  const draBlock = useDRABlockBanner();
  const overduePayments = useOverduePaymentsBanner(payOverdue);
  const addToWallet = useAddToWalletBanner();
  const openBanking = useOpenBankingBanner();
  const referAFriend = useReferAFriendBanner();

  const tellsOfExpiry = useLDFlag(BooleanFlag.ACQUIRER_AND_CARD_EXPIRE_BANNERS);
  const offersWallet = useLDFlag(BooleanFlag.ADD_TO_WALLET_BANNER);
  const isExpiryDismissed = useSelector(getViewedSelector(VIEWED_ITEM.DEBIT_CARD_SOON_WILL_EXPIRE_BANNER));
  const isBankDismissed = useSelector(getViewedSelector(VIEWED_ITEM.OPEN_BANKING_BANNER));
  const isFriendDismissed = useSelector(getViewedSelector(VIEWED_ITEM.REFER_A_FRIEND_BANNER));

  const areDutiesKnown = useDutiesKnown(isReady);

  if (!isReady) return;
  const duty = outstandingTasks || (tellsOfExpiry && expired) || draBlock || overduePayments;
  if (duty || !areDutiesKnown) return duty || undefined;
  return (
    (tellsOfExpiry && !isExpiryDismissed && expiresSoon) ||
    (offersWallet && addToWallet) ||
    (!isBankDismissed && openBanking) ||
    (!isFriendDismissed && referAFriend) ||
    undefined
  );
}

const areRecordsKnownSelector = ({ customer }: RootState) =>
  customer.customerSpend !== undefined && customer.customerPlan !== undefined;

/** Whether an offer may show yet. It waits until no duty can turn up and replace it a moment later. */
function useDutiesKnown(isReady: boolean): boolean {
  const areRecordsKnown = useSelector(areRecordsKnownSelector);
  const isLoading = useLoading(fetchTransactionDetail.loadingKey, fetchDebitCardDetails.loadingKey);
  const [areKnown, setKnown] = useState(false);
  if (isReady && areRecordsKnown && !isLoading && !areKnown) setKnown(true);
  return areKnown;
}
