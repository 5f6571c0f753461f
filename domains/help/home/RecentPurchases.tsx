import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { PaymentEntry } from '@/domains/purchases/entry/PaymentEntry';
import type { Transaction } from '@/shared/domain/customerRecords';
import { getDisplayedTransactions } from '@/shared/domain/purchaseLists';
import { RouteNames } from '@/shared/navigation/routeNames';
import { fetchTransactionHistory } from '@/state/customer/actions';
import { customerTransactionHistorySelector } from '@/state/customer/purchaseSelectors';
import { trackHelp } from '@/ui/help/trackHelp';
import { useWasOpened } from '@/ui/hooks/useWasOpened';
import { Divider } from '@/ui/layout/Divider';
import { SectionTitle } from '../SectionTitle';
import { messages } from './messages';

const SHOWN = 3;

/** The latest purchases, each with a way to the help with it. */
export function RecentPurchases() {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const history = useSelector(customerTransactionHistorySelector);
  const purchases = getDisplayedTransactions(undefined, history).slice(0, SHOWN);

  const wasOpened = useWasOpened();

  useEffect(() => {
    if (wasOpened) dispatch(fetchTransactionHistory.start({ page: 1 }));
  }, [dispatch, wasOpened]);

  const openHelp = ({ gpsTransactionId, displayName }: Transaction) => {
    trackHelp('transaction', { button_text: displayName });
    navigate(RouteNames.PAYMENT_HELP, { transactionId: gpsTransactionId });
  };

  if (purchases.length === 0) return null;
  return (
    <>
      <Divider lineHeight={4} />
      <SectionTitle {...messages.recentPurchases} />
      {purchases.map((purchase) => (
        <PaymentEntry
          key={purchase.gpsTransactionId}
          transaction={purchase}
          helpPage
          isFirstSectionItem={purchase === purchases[0]}
          isLastSectionItem={purchase === purchases.at(-1)}
          onPress={openHelp}
        />
      ))}
    </>
  );
}
