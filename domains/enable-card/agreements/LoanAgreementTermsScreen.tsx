import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { PurchaseUnlockChannel } from '@/shared/domain/purchase';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { useRequestState } from '@/shared/store/useRequestState';
import { fetchUSLoanAgreement } from '@/state/spend/agreements/actions';
import { usLoanAgreementSelector } from '@/state/spend/agreements/selectors';
import {
  retailerPurchaseUnlockChannelSelector,
  retailerVarboNowSelector,
} from '@/state/spend/unlock/selectors';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { AgreementDocument } from './AgreementDocument';

/** Stands in for a purchase when the agreement is opened from Help, where there is none. */
const ANY_PURCHASE = { purchaseUnlockChannel: PurchaseUnlockChannel.ONLINE, varboNow: false };

/** The loan that a US customer takes out with the purchase that is being prepared. */
export function LoanAgreementTermsScreen() {
  const dispatch = useDispatch();
  const { navigatedFrom } = useRouteParams<'LoanAgreementTerms'>();
  const purchaseUnlockChannel = useSelector(retailerPurchaseUnlockChannelSelector);
  const varboNow = useSelector(retailerVarboNowSelector);
  const path = useSelector(usLoanAgreementSelector);
  const { error } = useRequestState(fetchUSLoanAgreement.loadingKey);

  const fetch = () => {
    const purchase = navigatedFrom === RouteNames.HELP ? ANY_PURCHASE : { purchaseUnlockChannel, varboNow };
    dispatch(fetchUSLoanAgreement.start(purchase));
  };
  const fetchFirst = useEffectEvent(fetch);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each purchase has an agreement of its own.
  useEffect(() => fetchFirst(), [purchaseUnlockChannel, varboNow, navigatedFrom]);

  return (
    <ScreenBox colorMode="light" expanded insetBottomEnabled>
      <AgreementDocument
        path={path}
        hasFailed={error}
        onRefresh={fetch}
        testID="loan-agreement"
        loadingTestID="loading-loan-agreement"
      />
    </ScreenBox>
  );
}
