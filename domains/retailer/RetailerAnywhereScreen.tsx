import { useState } from 'react';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { RetailerPage } from './RetailerPage';

/** A purchase at one shop or with Varbo Anywhere. The choices made for the last purchase are not carried over. */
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
