import { SlideInLeft } from 'react-native-reanimated';
import { colors } from '@/shared/theme/colors';
import { Icon } from '@/ui/icons/Icon';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { messages } from './messages';
import { useUnreadConversations } from './useUnreadConversations';

/** Leads back to a conversation in which support has answered. */
export function ContinueChatting() {
  const { count, open } = useUnreadConversations();
  if (count <= 0) return null;
  return (
    <AnimatedBox entering={SlideInLeft.duration(500)} mt="m" mh="m">
      <SelectableBox
        horizontal
        centered
        gap={16}
        minHeight={64}
        ph="m"
        borderRadius={16}
        backgroundColor={colors.paleGreen}
        onPress={open}
        testID="continue-chatting"
      >
        <FormattedMessage {...messages.continueChatting} color="forestGreen" expanded />
        <Icon name="ChevronRight" size={14} color="forestGreen" />
      </SelectableBox>
    </AnimatedBox>
  );
}
