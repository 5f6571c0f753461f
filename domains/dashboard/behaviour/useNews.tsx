import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { commonTrackingParams } from '@/domains/purchases/snooze/commonTrackingParams';
import { snoozeUnlockedMessages } from '@/domains/purchases/snooze/snoozeUnlockedMessages';
import { mixpanelScreenView } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { toast } from '@/shared/device/toast';
import { CountryCode } from '@/shared/domain/country';
import { TrackingContext } from '@/shared/domain/tracking';
import { navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { useRequestState } from '@/shared/store/useRequestState';
import { useCountry } from '@/state/app/useCountry';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { sendCustomerSignatureDetails } from '@/state/spend/agreements/actions';
import { useWhen } from '@/ui/hooks/useWhen';
import { useModal } from '@/ui/overlays/ModalProvider';
import { SpendLimitIncreaseModal } from '../modals/SpendLimitIncreaseModal';
import { useOpenBankingStart } from '../useOpenBankingStart';

/** Acts on the dashboard's params: connects a bank, or tells of a new limit or of payments that can be snoozed. */
export function useNews() {
  const { openBanking, isSnoozeUnlocked, newAvailableSpend = 0 } = useRouteParams<'Dashboard'>() ?? {};
  const navigation = useNavigation();
  const { formatMessage } = useIntl();
  const { showModal, hideModal } = useModal();
  const { countryCode } = useCountry();
  const openOpenBanking = useOpenBankingStart();
  const hasOpenBanking = useLDFlag(BooleanFlag.OPEN_BANKING_V2);
  const isSigned = useRequestState(sendCustomerSignatureDetails.loadingKey).success;

  useWhen(openBanking, () => {
    navigation.setParams({ openBanking: false });
    if (hasOpenBanking) openOpenBanking?.();
  });

  useWhen(isSnoozeUnlocked && isSigned, () => {
    // With the param left as it is, each later signature would announce the snooze again.
    navigation.setParams({ isSnoozeUnlocked: false });
    mixpanelScreenView(TrackingContext.SNOOZE_UNLOCKED, commonTrackingParams);
    toast.success(formatMessage(snoozeUnlockedMessages.readyToSnooze));
  });

  const tellOfLimit = useEffectEvent(() => {
    if (countryCode !== CountryCode.US) {
      navigate(RouteNames.OPEN_BANKING_CREDIT_INCREASED, { newAvailableSpend });
      return;
    }
    showModal(<SpendLimitIncreaseModal newAvailableSpend={newAvailableSpend} onClose={hideModal} />, {
      useDefaultContainer: false,
      marginHorizontal: 24,
    });
  });
  useEffect(() => {
    if (newAvailableSpend > 0) tellOfLimit();
  }, [newAvailableSpend]);
}
