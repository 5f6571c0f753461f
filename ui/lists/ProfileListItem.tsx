import type { ReactElement } from 'react';
import { Icon, type IconName } from '../icons/Icon';
import { useThemedVariants } from '../layout/useThemedVariants';
import { StyledText } from '../text/StyledText';
import { ListItem, type ListItemProps } from './ListItem';

interface ProfileListItemProps extends Omit<ListItemProps, 'leftItem'> {
  icon?: IconName | ReactElement;
  /** Drawn when there is no `labelItem`. */
  label?: string;
}

/** A row of the customer's profile. */
export function ProfileListItem({
  icon,
  label,
  labelItem,
  colorMode = 'dark',
  ...row
}: ProfileListItemProps) {
  const { touchableVariant } = useThemedVariants(colorMode);
  return (
    <ListItem
      {...row}
      colorMode={colorMode}
      leftItem={typeof icon === 'string' ? <Icon name={icon} color="slate" width={22} ml="m" /> : icon}
      labelItem={
        labelItem ?? (
          <StyledText expanded color={touchableVariant.foregroundColorName}>
            {label}
          </StyledText>
        )
      }
    />
  );
}
