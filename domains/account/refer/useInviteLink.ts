import { useCallback, useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { inviteLink } from '@/platform/inviteLink';
import { DeepLinkValue } from '@/services/deepLinkValue';
import { ddWarn } from '@/services/logging';
import { fetchCustomerDetails } from '@/state/customer/actions';
import { customerIdSelector, customerInviteCodeSelector } from '@/state/customer/selectors';

/** The link that invites friends in the customer's name. If it couldn't be made, `askForLink` tries again. */
export function useInviteLink() {
  const dispatch = useDispatch();
  const customerId = useSelector(customerIdSelector);
  const inviteCode = useSelector(customerInviteCodeSelector);
  const [link, setLink] = useState<string>();
  const isAsking = useRef(false);

  const askForLink = useCallback(async () => {
    if (isAsking.current) return;
    if (!customerId || !inviteCode) {
      dispatch(fetchCustomerDetails.start());
      return;
    }
    isAsking.current = true;
    await inviteLink
      .generate({
        channel: 'custom',
        campaign: 'referral',
        customerID: String(customerId),
        userParams: { deep_link_value: DeepLinkValue.SIGNUP, deep_link_sub1: inviteCode },
      })
      .then(setLink, (error) => ddWarn('There was a problem generating the referral link', { error }));
    isAsking.current = false;
  }, [dispatch, customerId, inviteCode]);

  useEffect(() => {
    askForLink();
  }, [askForLink]);

  return { link, askForLink };
}
