import { type ConnectedBankAccount, OpenBankingConsentStatus } from '@/state/openBanking/types';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { listMessages as messages } from './messages';

const LINES: Record<string, typeof messages.expiresIn> = {
  [OpenBankingConsentStatus.ACTIVE]: messages.expiresIn,
  [OpenBankingConsentStatus.EXPIRED]: messages.expiredAgo,
};

/** How long Varbo's access to the account still lasts, or how long ago it ran out. Empty if it was revoked. */
export function ExpiryLine({ status, expirationDays }: Partial<ConnectedBankAccount>) {
  const line = LINES[status ?? ''];
  if (!line || expirationDays === undefined) return null;
  const count = Math.abs(expirationDays);
  const days = (
    <FormattedMessage
      {...(count === 1 ? messages.day : messages.days)}
      values={{ days: count }}
      type="CaptionBold"
      color="darkGrey"
    />
  );
  return <FormattedMessage {...line} values={{ days }} type="Caption" color="darkGrey" />;
}
