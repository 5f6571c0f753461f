import { ActivityIndicator } from 'react-native';
import { useSelector } from 'react-redux';
import { commonMessages } from '@/i18n/commonMessages';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { colors } from '@/shared/theme/colors';
import { customerCurrencySelector } from '@/state/customer/selectors';
import type { ReferredFriend } from '@/state/customer/types';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { PillButton } from '@/ui/controls/PillButton';
import { Box } from '@/ui/layout/Box';
import { Divider } from '@/ui/layout/Divider';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { FriendRow } from './FriendRow';
import { messages, friendsMessages as texts } from './messages';
import { useReferredFriends } from './useReferredFriends';

/** Lists the friends who have followed the customer's link, each with the reward and whether it is still pending. */
export function FriendsList() {
  const isShown = useLDFlag(BooleanFlag.SHOW_REFERRAL_FRIENDS);
  const currency = useSelector(customerCurrencySelector);
  const { friends, isLoading, hasFailed, hasMore, seeMore } = useReferredFriends();
  const drawFriend = (friend: ReferredFriend, index: number) => (
    <Box key={index} role="listitem">
      {index > 0 && <Divider />}
      <FriendRow friend={friend} currency={currency} />
    </Box>
  );
  if (!isShown || (friends.length === 0 && !hasFailed)) return null;

  return (
    <Box m="m">
      <FormattedMessage {...texts.friends} type="BodyBold" role="heading" aria-level={2} />
      <Box role="list">{friends.map(drawFriend)}</Box>
      {hasFailed && <FormattedMessage {...messages.generalErrorMessage} center mv="s" role="alert" />}
      {(hasMore || hasFailed) && (
        <PillButton
          title={hasFailed ? commonMessages.tryAgain : texts.seeMore}
          icon={isLoading ? <ActivityIndicator size="small" color={colors.forestGreen} /> : undefined}
          onPress={seeMore}
          border
          mt="s"
          style={CENTERED}
          testID="see-more-button"
        />
      )}
    </Box>
  );
}

const CENTERED = { alignSelf: 'center' } as const;
