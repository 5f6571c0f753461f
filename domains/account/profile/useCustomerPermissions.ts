import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { customerEmailIdSelector } from '@/state/customer/selectors';
import { fetchCustomerPermissions } from '@/state/settings/actions';
import { getCustomerPermissions } from '@/state/settings/selectors';

/** Which details the customer may change in the app. Each screen that uses this hook fetches them again. */
export function useCustomerPermissions() {
  const dispatch = useDispatch();
  const emailId = useSelector(customerEmailIdSelector);
  useEffect(() => {
    if (emailId) dispatch(fetchCustomerPermissions.start({ emailId }));
  }, [dispatch, emailId]);
  return useSelector(getCustomerPermissions);
}
