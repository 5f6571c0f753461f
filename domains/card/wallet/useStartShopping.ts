import { useSelector, useStore } from 'react-redux';
import { BooleanFlag } from '@/app/services/flags/flagKeys';
import { destinations } from '@/shared/navigation/destinations';
import { goBack, navigate } from '@/shared/navigation/navigation';
import { useLDFlag } from '@/state/flags/useLDFlag';
import type { RootState } from '@/state/rootState';
import { setPushProvisionSplashScreen } from '@/state/settings/actions';
import {
  settingsIsVarboAnywherePageSelector,
  settingsPushProvisionSplashScreenSelector,
} from '@/state/settings/selectors';
import { setRefreshRetailer } from '@/state/spend/retailer/actions';
import { currentRetailerSelector } from '@/state/spend/retailer/selectors';

/** Closes the screen and leads to where the customer wanted to pay, or else to where they came from. */
export function useStartShopping() {
  const { dispatch } = useStore<RootState>();
  const isFromWelcome = useSelector(settingsPushProvisionSplashScreenSelector);
  const isFromAnywhere = useSelector(settingsIsVarboAnywherePageSelector);
  const retailer = useSelector(currentRetailerSelector);
  const isJourneyNew = useLDFlag(BooleanFlag.NEW_ECJ_FLOW_ENABLED);

  return () => {
    goBack();
    if (isFromWelcome) {
      dispatch(setPushProvisionSplashScreen(false));
      navigate(...destinations.dashboard());
      return;
    }
    const page = isFromAnywhere ? destinations.anywhere : destinations.retailer(retailer?.id);
    if (isJourneyNew || !page) return;
    dispatch(setRefreshRetailer(true));
    navigate(...page);
  };
}
