import { useState } from 'react';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { RetailerPage } from './RetailerPage';

/** For buying at a shop, or anywhere. Each purchase begins without the choices that were made for the last one. */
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
