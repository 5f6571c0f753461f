import { useSelector, useStore } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { destinations } from '@/shared/navigation/destinations';
import { goBack, navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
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
    const retailerId = isFromAnywhere ? undefined : retailer?.id;
    if (isJourneyNew || (!isFromAnywhere && !retailerId)) return;
    dispatch(setRefreshRetailer(true));
    // If the page is already open, `merge` keeps its other params: it is still the same purchase.
    const params = { retailerId, isVarboAnywhere: isFromAnywhere };
    navigate(RouteNames.ECJ_STACK, { screen: RouteNames.RETAILER_ANYWHERE, params, merge: true });
  };
}
