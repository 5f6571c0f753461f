import type { ReactNode } from 'react';
import type { IconName } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { ProfileListItem } from '@/ui/lists/ProfileListItem';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { messages } from './messages';

interface ProfileRowProps {
  icon: IconName;
  children: ReactNode;
  /** Where a press leads, if anywhere. */
  onPress?: () => void;
  /** The test ID of the word "Edit", which is shown only if both this and `onPress` are given. */
  editTestID?: string;
  testID: string;
}

/** One of the customer's details. */
export const ProfileRow = ({ icon, children, onPress, editTestID, testID }: ProfileRowProps) => (
  <ProfileListItem
    icon={icon}
    colorMode="light"
    bottomBorder
    labelItem={<Box expanded>{children}</Box>}
    rightItem={
      onPress && editTestID ? (
        <FormattedMessage
          {...messages.edit}
          type="SubheadlineBold"
          color="blue"
          colorMode="light"
          mr="l"
          testID={editTestID}
        />
      ) : undefined
    }
    onPress={onPress}
    testID={testID}
  />
);
