import type { MessageDescriptor } from 'react-intl';
import type { TextStyle } from 'react-native';
import { useTheme } from 'styled-components/native';
import { type ColorName, getColorValue } from '@/shared/theme/colors';
import { FormattedMessage } from '../text/FormattedMessage';
import { StyledText } from '../text/StyledText';
import { Box } from './Box';
import { type ContentMessage, ListType } from './contentBlock';

interface ListComponentProps {
  listItems?: ContentMessage[];
  title?: MessageDescriptor;
  titleParam?: unknown;
  type: typeof ListType.UL | typeof ListType.OL;
  backgroundColor?: ColorName;
  borderColor?: ColorName;
  borderRadius?: number;
}

const ALL_AS_WIDE: TextStyle = { fontVariant: ['tabular-nums'] };

export function ListComponent({
  listItems = [],
  title,
  titleParam,
  type,
  backgroundColor,
  borderColor,
  borderRadius = 0,
}: ListComponentProps) {
  const theme = useTheme();
  const drawItem = ({ message, param }: ContentMessage, index: number) => (
    <Box key={index} horizontal gap={4} role="listitem">
      <StyledText style={ALL_AS_WIDE}>{type === ListType.OL ? `${index + 1}.` : '•'}</StyledText>
      <FormattedMessage {...message} values={{ param: String(param) }} expanded />
    </Box>
  );
  return (
    <Box
      p="m"
      borderRadius={borderRadius}
      backgroundColor={backgroundColor && getColorValue({ theme, color: backgroundColor })}
      borderWidth={borderColor && 1}
      borderColor={borderColor && getColorValue({ theme, color: borderColor })}
    >
      {title && <FormattedMessage {...title} values={{ param: String(titleParam) }} />}
      <Box role="list">{listItems.map(drawItem)}</Box>
    </Box>
  );
}
