import type { ComponentProps, ReactElement } from 'react';
import { useTheme } from 'styled-components/native';
import { spacing } from '@/shared/theme/spacing';
import { Box } from '../layout/Box';
import { Divider } from '../layout/Divider';
import { SelectableBox, type SelectableBoxProps } from '../layout/SelectableBox';

export interface ListItemProps extends SelectableBoxProps {
  labelItem?: ReactElement;
  leftItem?: ReactElement;
  rightItem?: ReactElement;
  topBorder?: boolean;
  bottomBorder?: boolean;
  /** Moves the content and the lines in from the left, in points. */
  leftOffset?: number;
  /** Clears the row's horizontal margins. */
  fullWidth?: boolean;
  /** Whether this option is chosen. Leave it out for a row that isn't an option. */
  active?: boolean;
  labelContainerProps?: ComponentProps<typeof Box>;
}

/** A row that is pressed as a whole. */
export function ListItem({
  labelItem,
  leftItem,
  rightItem,
  topBorder = false,
  bottomBorder = false,
  leftOffset,
  fullWidth = false,
  active,
  labelContainerProps,
  testID = 'list-item',
  ...row
}: ListItemProps) {
  const { colors } = useTheme();
  const line = (
    <Box colorMode="light">
      <Divider marginLeft={leftOffset ?? spacing.values.l} mr="l" />
    </Box>
  );
  return (
    <>
      {topBorder && line}
      <SelectableBox
        horizontal
        width="100%"
        testID={testID}
        selected={active}
        {...row}
        {...(fullWidth && { mh: 'none' })}
        {...(active && { backgroundColor: colors.paleGreen })}
      >
        <Box expanded horizontal centered marginLeft={leftOffset} paddingTop={20} paddingBottom={20}>
          {leftItem && <Box ml="s">{leftItem}</Box>}
          <Box expanded horizontal ml={leftItem ? 'm' : 'l'} {...labelContainerProps}>
            {labelItem}
          </Box>
          <Box vertical centered ml="s">
            {rightItem}
          </Box>
        </Box>
      </SelectableBox>
      {bottomBorder && line}
    </>
  );
}
