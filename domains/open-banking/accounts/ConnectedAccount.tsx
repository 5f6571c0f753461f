import { useNavigation } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { CountryCode } from '@/shared/domain/country';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useCountry } from '@/state/app/useCountry';
import type { ConnectedBankAccount } from '@/state/openBanking/types';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { AttentionMark } from './AttentionMark';
import { getAccountTypeMessage, getStatusMessage } from './accountLabels';
import { ConnectedAccountContainer } from './ConnectedAccountContainer';
import { ExpiryLine } from './ExpiryLine';
import { InstitutionImage } from './InstitutionImage';
import { listMessages as messages } from './messages';

const LOGO_SIZE = 26;

interface ConnectedAccountProps
  extends Pick<
    ConnectedBankAccount,
    'accountType' | 'iconUrl' | 'expirationDays' | 'status' | 'accountAccessExpiring'
  > {
  /** Whether the account is in the list of active ones. It stays there until the next fetch, even if it is revoked. */
  active: boolean;
  accountKey: number;
}

/** A row that opens the account. */
export function ConnectedAccount({
  accountType,
  iconUrl,
  expirationDays,
  status,
  active,
  accountAccessExpiring,
  accountKey,
}: ConnectedAccountProps) {
  const { navigate } = useNavigation();
  const { formatMessage } = useIntl();
  const isAmerican = useCountry().countryCode === CountryCode.US;
  const color = active ? 'slate' : 'darkGrey';

  return (
    <ConnectedAccountContainer
      onPress={() => navigate(RouteNames.OPEN_BANKING_CONNECTED_ACCOUNT, { key: accountKey })}
      testID="connected-account-row"
    >
      <Box width={LOGO_SIZE} mr="m" opacity={active ? 1 : 0.6}>
        {iconUrl ? (
          <InstitutionImage uri={iconUrl} size={LOGO_SIZE} testID="connected-accounts-image" />
        ) : null}
      </Box>
      {/* With large letters the status moves below the name. */}
      <Box expanded horizontal centered flexWrap="wrap" gap={4}>
        <Box flexGrow={1} flexShrink={1}>
          <FormattedMessage {...messages[getAccountTypeMessage(accountType)]} color={color} />
          <ExpiryLine status={status} expirationDays={expirationDays} />
        </Box>
        <Box horizontal centered flexShrink={1}>
          {!isAmerican && (
            <FormattedMessage
              {...messages[getStatusMessage(status, accountAccessExpiring)]}
              type="Caption"
              color={color}
            />
          )}
          {accountAccessExpiring && (
            <AttentionMark label={isAmerican ? formatMessage(messages.requiresAttention) : undefined} />
          )}
        </Box>
      </Box>
      <Icon name="ChevronRight" size={12} color={color} ml="s" />
    </ConnectedAccountContainer>
  );
}
