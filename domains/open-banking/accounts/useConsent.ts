import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { useDispatch } from 'react-redux';
import { useLoading } from '@/shared/store/useRequestState';
import { postOpenBankingReconfirmation, putOpenBankingRevokeConsent } from '@/state/openBanking/actions';
import { type ConnectedBankAccount, OpenBankingConsentStatus } from '@/state/openBanking/types';
import { useWhen } from '@/ui/hooks/useWhen';

/** Renews or revokes the consent behind an account. `onRenewed` is called when a renewal has made it last longer. */
export function useConsent(account: ConnectedBankAccount, onRenewed: () => void) {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const isBusy = useLoading(postOpenBankingReconfirmation.loadingKey, putOpenBankingRevokeConsent.loadingKey);
  const { consentId } = account;
  const daysLeft = account.status === OpenBankingConsentStatus.ACTIVE ? account.expirationDays : 0;
  const daysBefore = useRef<number>(undefined);

  useWhen(!isBusy, () => {
    const isRenewed = daysBefore.current !== undefined && daysLeft > daysBefore.current;
    daysBefore.current = undefined;
    if (isRenewed && isFocused) onRenewed();
  });

  const renew = () => {
    daysBefore.current = daysLeft;
    dispatch(postOpenBankingReconfirmation.start({ consentId }));
  };
  const revoke = () => dispatch(putOpenBankingRevokeConsent.start({ consentId }));
  return { isBusy, renew, revoke };
}
