import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { PaymentEntry } from '@/domains/purchases/entry/PaymentEntry';
import { SlideIn } from '@/domains/purchases/entry/SlideIn';
import type { Transaction } from '@/shared/domain/customerRecords';
import { getDisplayedTransactions } from '@/shared/domain/purchaseLists';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRequestState } from '@/shared/store/useRequestState';
import { fetchTransactionHistory } from '@/state/customer/actions';
import { customerTransactionHistorySelector } from '@/state/customer/purchaseSelectors';
import { trackHelp } from '@/ui/help/trackHelp';
import { useWasOpened } from '@/ui/hooks/useWasOpened';
import { Divider } from '@/ui/layout/Divider';
import { SectionTitle } from '../SectionTitle';
import { messages } from './messages';

const SHOWN = 3;
/** In milliseconds. If the purchases take longer, the rest of the page comes first. */
const LONGEST_WAIT = 2000;

interface RecentPurchasesProps {
  /** The rest of the page. It waits for the purchases, which would push it down. */
  children: ReactNode;
}

/** The latest purchases, each with a way to the help with it. */
export function RecentPurchases({ children }: RecentPurchasesProps) {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const history = useSelector(customerTransactionHistorySelector);
  const { error } = useRequestState(fetchTransactionHistory.loadingKey);
  const [isWaiting, setWaiting] = useState(true);
  if (isWaiting && (history || error)) setWaiting(false);
  const purchases = getDisplayedTransactions(undefined, history).slice(0, SHOWN);

  const wasOpened = useWasOpened();

  useEffect(() => {
    if (!wasOpened) return;
    dispatch(fetchTransactionHistory.start({ page: 1 }));
    const timer = setTimeout(() => setWaiting(false), LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, [dispatch, wasOpened]);

  const openHelp = ({ gpsTransactionId, displayName }: Transaction) => {
    trackHelp('transaction', { button_text: displayName });
    navigate(RouteNames.PAYMENT_HELP, { transactionId: gpsTransactionId });
  };

  if (isWaiting) return null;
  return (
    <>
      {purchases.length > 0 && (
        <>
          <Divider lineHeight={4} />
          <SectionTitle {...messages.recentPurchases} />
        </>
      )}
      {purchases.map((purchase) => (
        <SlideIn key={purchase.gpsTransactionId}>
          <PaymentEntry
            transaction={purchase}
            helpPage
            isFirstSectionItem={purchase === purchases[0]}
            isLastSectionItem={purchase === purchases.at(-1)}
            onPress={openHelp}
          />
        </SlideIn>
      ))}
      {children}
    </>
  );
}
