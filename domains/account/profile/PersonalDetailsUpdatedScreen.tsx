import { navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { Button } from '@/ui/controls/Button';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { updatedMessages as messages } from './messages';

export const PersonalDetailsUpdatedScreen = () => (
  <ScreenBox colorMode="light" expanded insetBottomEnabled>
    <ScrollableBox expanded centered justifyContent="center" p="l">
      <Icon name="CheckMarkCircle" size={84} color="green" colorMode="light" />
      <FormattedMessage
        {...messages.title}
        type="LargeTitle"
        center
        mt="l"
        mb="m"
        role="heading"
        testID="debit-success-title"
      />
      <FormattedMessage
        {...messages.weHaveSavedYourNewDetails}
        color="darkGrey"
        center
        testID="debit-success-body"
      />
    </ScrollableBox>
    <Box m="m">
      <Button
        title={messages.continue}
        onPress={() => navigate(RouteNames.PROFILE)}
        testID="back-to-profile-btn"
      />
    </Box>
  </ScreenBox>
);
