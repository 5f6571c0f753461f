import { useState } from 'react';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { RetailerPage } from './RetailerPage';

/** Buying at a shop, or anywhere. What is chosen for one purchase never goes into the next. */
export function RetailerAnywhereScreen() {
  const { isVarboAnywhere, ...shop } = useRouteParams<'RetailerAnywhere'>();
  const [purchase, setPurchase] = useState(1);
  const { retailerId, departmentId } = isVarboAnywhere ? {} : shop;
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
