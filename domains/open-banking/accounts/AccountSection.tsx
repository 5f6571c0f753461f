import type { ConnectedBankAccount } from '@/state/openBanking/types';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { ConnectedAccount } from './ConnectedAccount';
import { listMessages as messages } from './messages';

interface AccountSectionProps {
  accounts: ConnectedBankAccount[];
  active?: boolean;
}

/** The active accounts, or the inactive ones, under their heading. */
export function AccountSection({ accounts, active = false }: AccountSectionProps) {
  if (accounts.length === 0) return null;
  const section = active ? 'active' : 'inactive';
  return (
    <>
      <FormattedMessage
        {...messages[section]}
        type="BodyBold"
        role="heading"
        aria-level={2}
        testID={`connected-accounts-${section}-title`}
      />
      {accounts.map(({ key, ...account }) => (
        <ConnectedAccount
          key={key}
          accountKey={key}
          active={active}
          accountType={account.accountType}
          iconUrl={account.iconUrl}
          expirationDays={account.expirationDays}
          status={account.status}
          accountAccessExpiring={account.accountAccessExpiring}
        />
      ))}
    </>
  );
}
