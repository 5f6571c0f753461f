import type { callConfig } from '@/i18n/callConfig';
import { settings } from '@/shared/config/settings';
import { openLink } from '@/shared/device/openLink';
import { CountryCode } from '@/shared/domain/country';
import { alertWithAction } from './alertWithAction';
import { openChatMessages as messages } from './messages';

/** Offers an e-mail to support to a customer whose live chat or help article doesn't open. */
export function offerSupportEmail(country: CountryCode, formatMessage: typeof callConfig.formatMessage) {
  const { GB, US } = settings.app.SUPPORT_EMAIL;
  const email = country === CountryCode.US ? US : GB;
  alertWithAction({
    title: formatMessage(messages.title),
    message: formatMessage(messages.chatMessage, { email }),
    button: formatMessage(messages.emailUs),
    onPress: () => openLink(`mailto:${email}`),
  });
}
