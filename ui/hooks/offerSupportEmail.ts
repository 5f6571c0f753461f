import type { callConfig } from '@/i18n/callConfig';
import { settings } from '@/shared/config/settings';
import { openLink } from '@/shared/device/openLink';
import { showAlert } from '@/shared/device/showAlert';
import { CountryCode } from '@/shared/domain/country';
import { openChatMessages as messages } from './messages';

/** Offers an e-mail to support to a customer whose live chat or help article doesn't open. */
export function offerSupportEmail(country: CountryCode, formatMessage: typeof callConfig.formatMessage) {
  const { GB, US } = settings.app.SUPPORT_EMAIL;
  const email = country === CountryCode.US ? US : GB;
  showAlert(
    formatMessage(messages.title),
    formatMessage(messages.chatMessage, { email }),
    formatMessage(messages.emailUs),
    () => openLink(`mailto:${email}`),
  );
}
