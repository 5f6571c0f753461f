import { type ConnectedBankAccount, OpenBankingConsentStatus } from '@/state/openBanking/types';
import { InfoBox } from '@/ui/feedback/InfoBox';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledFormattedDate } from '@/ui/text/StyledFormattedDate';
import { StyledText } from '@/ui/text/StyledText';
import { AccountInfoRow } from './AccountInfoRow';
import { AccountNumbers } from './AccountNumbers';
import { AttentionMark } from './AttentionMark';
import { getAccountTypeMessage, getStatusMessage } from './accountLabels';
import { InstitutionImage } from './InstitutionImage';
import { accountMessages as messages } from './messages';

interface AccountFactsProps {
  account: ConnectedBankAccount;
  /** Varbo's access to the account has expired or soon will. */
  isRenewable: boolean;
}

/** Everything that the app knows about a connected account. */
export function AccountFacts({ account, isRenewable }: AccountFactsProps) {
  const { status, iconUrl, accountAccessExpiring, connectedDate } = account;
  return (
    <>
      <Box horizontal gap={16} mb="m">
        {iconUrl ? <InstitutionImage uri={iconUrl} size={48} /> : null}
        <Box expanded>
          <FormattedMessage
            {...messages[getAccountTypeMessage(account.accountType)]}
            type="HeadlineBold"
            role="heading"
          />
          <StyledText color="darkGrey">{account.institutionName}</StyledText>
          <AccountNumbers account={account} />
        </Box>
      </Box>
      {isRenewable && (
        <InfoBox type="ERROR" mb="s">
          <FormattedMessage
            {...(accountAccessExpiring ? messages.aboutToExpireMessage : messages.expiredMessage)}
          />
        </InfoBox>
      )}
      <AccountInfoRow border>
        <FormattedMessage {...messages.status} />
        <Box horizontal centered>
          <FormattedMessage
            {...messages[getStatusMessage(status, accountAccessExpiring)]}
            testID="connected-account-status"
          />
          {isRenewable && <AttentionMark />}
        </Box>
      </AccountInfoRow>
      <AccountInfoRow border={status !== OpenBankingConsentStatus.REVOKED}>
        <FormattedMessage {...messages.connectedOn} style={{ flexShrink: 1 }} />
        <StyledFormattedDate value={new Date(connectedDate)} year="numeric" />
      </AccountInfoRow>
      <ExpiryRow account={account} />
    </>
  );
}

const EXPIRY = {
  [OpenBankingConsentStatus.ACTIVE]: {
    label: messages.willExpireIn,
    one: messages.day,
    many: messages.days,
  },
  [OpenBankingConsentStatus.EXPIRED]: {
    label: messages.connectionExpired,
    one: messages.dayAgo,
    many: messages.daysAgo,
  },
};

function ExpiryRow({ account: { status, expirationDays } }: { account: ConnectedBankAccount }) {
  if (expirationDays === undefined || !(status in EXPIRY)) return null;
  const { label, one, many } = EXPIRY[status as keyof typeof EXPIRY];
  const days = Math.abs(expirationDays);
  return (
    <AccountInfoRow>
      <FormattedMessage {...label} style={{ flexShrink: 1 }} />
      <FormattedMessage {...(days === 1 ? one : many)} values={{ days }} />
    </AccountInfoRow>
  );
}
