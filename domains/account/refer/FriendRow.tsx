import { formatCurrency } from '@/shared/domain/money';
import { Box } from '@/shared/ui/layout/Box';
import { FormattedMessage } from '@/shared/ui/text/FormattedMessage';
import { StyledText } from '@/shared/ui/text/StyledText';
import { FriendStatus, type ReferredFriend } from '@/state/customer/types';
import { friendsMessages as messages } from './messages';

interface FriendRowProps {
  friend: ReferredFriend;
  currency: string;
}

export function FriendRow({ friend, currency }: FriendRowProps) {
  const { firstName, lastName, status, referrerValue } = friend;
  const isComplete = status === FriendStatus.COMPLETED;
  return (
    <Box pv="m" gap={4}>
      <Box horizontal gap={16}>
        <StyledText expanded>
          {firstName} {lastName}
        </StyledText>
        <StyledText color={isComplete ? 'slate' : 'darkGrey'}>
          + {formatCurrency(currency, referrerValue)}
        </StyledText>
      </Box>
      <FormattedMessage
        {...(isComplete ? messages.complete : messages.inProgress)}
        type="Caption"
        color={isComplete ? 'green' : 'darkGrey'}
        colorMode="light"
      />
    </Box>
  );
}
