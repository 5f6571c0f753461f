import type { MessageDescriptor } from 'react-intl';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';

interface IconTextProps {
  iconName: IconName;
  title: MessageDescriptor;
}

/** The heading of one way to pay. */
export const IconText = ({ iconName, title }: IconTextProps) => (
  <Box horizontal centered justifyContent="center" mv="s" gap={8}>
    <Icon name={iconName} size={22} color="green" colorMode="light" />
    <FormattedMessage {...title} type="Title3" color="forestGreen" role="heading" />
  </Box>
);
