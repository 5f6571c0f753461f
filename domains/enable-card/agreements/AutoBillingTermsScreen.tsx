import { useNavigation, useRoute } from '@react-navigation/native';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { NavHeader } from '@/ui/headers/NavHeader';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { TermsView } from './TermsView';

/** The number of the step at which the older purchase flow asks about auto billing. */
const AUTO_BILLING_STEP = { anywhere: 3, retailer: 2 };

/** What US customers agree to when they let their payments be collected automatically. */
export function AutoBillingTermsScreen() {
  const navigation = useNavigation();
  const { isVarboAnywhere } = useRouteParams<'AutoBillingTerms'>();

  const goBack = () => {
    if (isVarboAnywhere === undefined) {
      navigation.goBack();
      return;
    }
    const initialScreen = AUTO_BILLING_STEP[isVarboAnywhere ? 'anywhere' : 'retailer'];
    // The page of the purchase is still open: `merge` keeps its other params.
    navigation.navigate(RouteNames.RETAILER_ANYWHERE, { isVarboAnywhere, initialScreen }, { merge: true });
  };

  return (
    <ScreenBox colorMode="light" expanded insetBottomEnabled>
      <NavHeader navigation={navigation} route={useRoute()} onBack={goBack} />
      <TermsView />
    </ScreenBox>
  );
}
