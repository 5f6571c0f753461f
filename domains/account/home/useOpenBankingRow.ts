import { useSelector } from 'react-redux';
import { useOpenBankingStart } from '@/domains/dashboard/useOpenBankingStart';
import { mixpanelTrack } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { CountryCode } from '@/shared/domain/country';
import {
  TrackingContext,
  TrackingEventType,
  TrackingScreenName,
  TrackingSubFeature,
} from '@/shared/domain/tracking';
import { navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useCountry } from '@/state/app/useCountry';
import {
  customerOpenBankingAccountAccessExpiringSelector,
  customerOpenBankingAllowedSelector,
  customerOpenBankingConnectedSelector,
} from '@/state/customer/selectors';
import { useLDFlag } from '@/state/flags/useLDFlag';

/** Leads to the connected bank accounts, or to the first step of connecting one. */
export function useOpenBankingRow() {
  const isOffered = useLDFlag(BooleanFlag.OPEN_BANKING_V2);
  const hasList = useLDFlag(BooleanFlag.CONNECTED_YAPILY_INSTITUTIONS);
  const isAllowed = useSelector(customerOpenBankingAllowedSelector);
  const isConnected = useSelector(customerOpenBankingConnectedSelector) === true;
  const isExpiring = useSelector(customerOpenBankingAccountAccessExpiringSelector) === true;
  const isUS = useCountry().countryCode === CountryCode.US;
  const openStart = useOpenBankingStart();
  if (!isOffered || !isAllowed) return;

  const open = () => {
    mixpanelTrack(TrackingContext.SETTINGS_OPEN_BANKING, {
      event_type: TrackingEventType.BUTTON_TAP,
      sub_feature: TrackingSubFeature.OPEN_BANKING,
      screen_name: TrackingScreenName.SETTINGS,
      provider: 'Plaid',
    });
    if (isConnected && hasList) navigate(RouteNames.OPEN_BANKING_CONNECTED_ACCOUNTS);
    else openStart?.();
  };

  return {
    labelMessageId: isConnected && !isUS ? 'openBanking' : 'openBankingConnect',
    badge: isExpiring,
    onPress: open,
  } as const;
}
