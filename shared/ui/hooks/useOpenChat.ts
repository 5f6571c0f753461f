import { useIntl } from 'react-intl';
import { useDispatch } from 'react-redux';
import { settings } from '@/app/config/settings';
import { mixpanelTrack } from '@/app/services/analytics';
import { ddError } from '@/app/services/logging';
import { openLink } from '@/shared/device/openLink';
import { CountryCode } from '@/shared/domain/country';
import { useCountry } from '@/state/app/useCountry';
import { openIntercomChat } from '@/state/customer/actions';
import type { ChatAttributes } from '@/state/customer/types';
import { alertWithAction } from './alertWithAction';
import { openChatMessages as messages } from './messages';

/** Gives what opens the live chat. When that fails at once, the customer is offered an e-mail to support. */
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
      const { GB, US } = settings.app.SUPPORT_EMAIL;
      const email = countryCode === CountryCode.US ? US : GB;
      alertWithAction({
        title: formatMessage(messages.title),
        message: formatMessage(messages.chatMessage, { email }),
        button: formatMessage(messages.emailUs),
        onPress: () => openLink(`mailto:${email}`),
      });
    }
  };
}
