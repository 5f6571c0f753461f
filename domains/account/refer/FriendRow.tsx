import { formatCurrency } from '@/shared/domain/money';
import { FriendStatus, type ReferredFriend } from '@/state/customer/types';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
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
