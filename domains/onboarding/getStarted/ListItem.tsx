import type { ComponentProps } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';

interface MessageValues {
  values?: ComponentProps<typeof FormattedMessage>['values'];
}

interface ListItemProps {
  title: MessageDescriptor;
  titleValues?: MessageValues;
  desc?: MessageDescriptor;
  descValues?: MessageValues;
  iconName?: IconName;
  /** Whether the step is done, which gives it a check mark. */
  accented?: boolean;
}

/** A step on the way to an account. */
export function ListItem({
  title,
  titleValues,
  desc,
  descValues,
  iconName = 'CheckMarkCircleOutline',
  accented = false,
}: ListItemProps) {
  const color = accented ? 'forestGreen' : 'darkGrey';
  return (
    <Box horizontal centered mv="m" role="listitem">
      <Icon name={accented ? 'CheckMarkCircleOutline' : iconName} color={color} size={22} />
      <Box expanded mh="l">
        <FormattedMessage {...title} {...titleValues} type={accented ? 'Body' : 'BodyBold'} color={color} />
        {desc && <FormattedMessage {...desc} {...descValues} type="Caption" color={color} mt="xs" />}
      </Box>
    </Box>
  );
}
