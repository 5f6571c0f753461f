import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { fetchTransactionHistory } from '@/state/customer/actions';
import { annualStatementsSelector } from '@/state/spend/statements/selectors';
import { setViewed } from '@/state/viewed/actions';
import { getViewedSelector } from '@/state/viewed/selectors';
import { VIEWED_ITEM } from '@/state/viewed/types';
import { useWhen } from '@/ui/hooks/useWhen';
import { Box } from '@/ui/layout/Box';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { useBottomSheetModalBehaviour } from '@/ui/overlays/useBottomSheetModalBehaviour';
import { HelpSection } from './HelpSection';
import { StatementSection } from './StatementSection';
import type { StatementPeriod } from './statementDates';
import { TransactionsBottomSheet } from './TransactionsBottomSheet';

/** Lists the annual statements, with the fees, interest and rewards of each year. */
export function AnnualStatementsScreen() {
  const dispatch = useDispatch();
  const statements = useSelector(annualStatementsSelector);
  const isViewed = useSelector(getViewedSelector(VIEWED_ITEM.ANNUAL_STATEMENT_SCREEN));
  const [period, setPeriod] = useState<StatementPeriod>();
  const { sheetModalRef, handleOpen } = useBottomSheetModalBehaviour();

  useWhen(!isViewed, () => dispatch(setViewed(VIEWED_ITEM.ANNUAL_STATEMENT_SCREEN)));

  const openPurchases = (chosen: StatementPeriod) => {
    setPeriod(chosen);
    dispatch(fetchTransactionHistory.start({ page: 1, ...chosen, noSnooze: true, keepsPages: true }));
    handleOpen();
  };

  return (
    <Box expanded colorMode="light">
      <ScrollableBox flexGrow={1}>
        <StatementSection onPress={openPurchases} />
        {statements && statements.length > 0 && <HelpSection />}
      </ScrollableBox>
      <TransactionsBottomSheet ref={sheetModalRef} period={period} />
    </Box>
  );
}
