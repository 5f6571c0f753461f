import type { ReactNode } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import type { ColorName } from '@/shared/theme/colors';
import { Box } from '../layout/Box';
import { FormattedMessage } from '../text/FormattedMessage';
import { Typography } from '../text/Typography';
import { Bullet } from './Bullet';

export interface UnorderedListItem {
  message: MessageDescriptor;
  /** The values for the message's placeholders. */
  params?: Record<string, ReactNode>;
}

interface UnorderedListProps {
  list: UnorderedListItem[];
  color?: ColorName;
}

export function UnorderedList({ list, color = 'darkGrey' }: UnorderedListProps) {
  const lineHeight = LINE_HEIGHT * useWindowDimensions().fontScale;
  return (
    <Box role="list" gap={8}>
      {list.map(({ message, params }) => (
        <Box key={message.id} role="listitem" horizontal>
          <Box justifyContent="center" height={lineHeight} mr="s">
            <Bullet color={color} />
          </Box>
          <FormattedMessage {...message} values={params} type="Subheadline" color={color} expanded />
        </Box>
      ))}
    </Box>
  );
}

const LINE_HEIGHT = Number.parseFloat(Typography.Subheadline['line-height']);
