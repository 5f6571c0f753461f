import { useNavigation, useRoute } from '@react-navigation/native';
import { useDeferredValue, useState } from 'react';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { LoadingIndicator } from '@/shared/ui/feedback/LoadingIndicator';
import { NavHeader } from '@/shared/ui/headers/NavHeader';
import { Box } from '@/shared/ui/layout/Box';
import { RetailerPage } from './RetailerPage';

/** Buying at a shop, or anywhere. What is chosen for one purchase never goes into the next. */
export function RetailerAnywhereScreen() {
  const { isVarboAnywhere, ...shop } = useRouteParams<'RetailerAnywhere'>();
  const [purchase, setPurchase] = useState(1);
  const { retailerId, departmentId } = isVarboAnywhere ? {} : shop;
  // The tap is answered at once. What is on the page follows.
  if (!useDeferredValue(true, false)) return <Arrival />;
  return (
    <RetailerPage
      key={[purchase, retailerId, departmentId].join()}
      isVarboAnywhere={!retailerId}
      retailerId={retailerId}
      departmentId={departmentId}
      onOver={() => setPurchase(purchase + 1)}
    />
  );
}

function Arrival() {
  const navigation = useNavigation();
  const route = useRoute();
  return (
    <Box colorMode="light" expanded>
      <NavHeader navigation={navigation} route={route} onBack={navigation.goBack} />
      <LoadingIndicator fullscreen colorMode="light" testID="retailer-loading-indicator" />
    </Box>
  );
}
