import { CircleFilled } from '../feedback/CircleFilled';
import { Icon, type IconName } from '../icons/Icon';
import { Box } from '../layout/Box';
import { useThemedVariants } from '../layout/useThemedVariants';
import { StyledText } from '../text/StyledText';
import { ListItem, type ListItemProps } from './ListItem';

interface OptionListItemProps extends Omit<ListItemProps, 'labelItem' | 'leftItem' | 'rightItem'> {
  label?: string;
  /** Null leaves its room empty, so that the label stands in line with those of rows that have one. */
  iconName?: IconName | null;
  /** Warns that something on the page behind this row needs the customer's attention. */
  badge?: boolean;
  /** Marks what the customer has not seen yet. */
  isNew?: boolean;
}

/** A row of a menu. */
export function OptionListItem({
  label,
  iconName,
  badge = false,
  isNew = false,
  colorMode = 'dark',
  testID = 'list-item',
  ...row
}: OptionListItemProps) {
  const { touchableVariant } = useThemedVariants(colorMode);
  return (
    <ListItem
      {...row}
      colorMode={colorMode}
      testID={testID}
      leftItem={
        iconName === undefined ? undefined : (
          <Box width={25} ml="s">
            {iconName && (
              <Icon
                name={iconName}
                color={touchableVariant.foregroundColorName}
                width={25}
                height={iconName === 'VarboLogoV' ? 20 : 21}
              />
            )}
          </Box>
        )
      }
      labelItem={
        <>
          <StyledText color={touchableVariant.foregroundColorName} style={{ flexShrink: 1 }}>
            {label}
          </StyledText>
          {badge && (
            <Icon
              name="ExclamationMarkCircle"
              color="red"
              colorMode="light"
              size={16.5}
              ml="xs"
              mt="xs"
              accessibilityLabel="Needs your attention"
              testID="exclamation-mark"
            />
          )}
          {isNew && (
            <Box vertical centered pl="s" role="img" aria-label="New" testID={`${testID}-new`}>
              <CircleFilled color="varboGreen" />
            </Box>
          )}
        </>
      }
      rightItem={<Icon name="ChevronRight" color={touchableVariant.foregroundColorName} height={14} mr="l" />}
    />
  );
}
