import { useIntl } from 'react-intl';
import { useDispatch } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import { ddError } from '@/services/logging';
import { useCountry } from '@/state/app/useCountry';
import { openIntercomChat } from '@/state/customer/actions';
import type { ChatAttributes } from '@/state/customer/types';
import { offerSupportEmail } from './offerSupportEmail';

/** Returns a function that opens the live chat. If that fails at once, it offers the customer an e-mail to support. */
export function useOpenChat() {
  const dispatch = useDispatch();
  const { formatMessage } = useIntl();
  const { countryCode } = useCountry();

  return (trackingProperties?: Record<string, unknown>, chatAttributes?: ChatAttributes) => {
    try {
      mixpanelTrack('support_requested', trackingProperties);
      dispatch(openIntercomChat(chatAttributes));
    } catch (error) {
      ddError('Intercom open chat', { message: 'Intercom errored while opening chat', error });
      offerSupportEmail(countryCode, formatMessage);
    }
  };
}
