import type { ComponentProps } from 'react';
import type { PlainRoute } from '@/shared/navigation/routeParams';
import type { ListItemProps } from './ListItem';
import type { OptionListItem } from './OptionListItem';
import type { ProfileListItem } from './ProfileListItem';

type Shown = Pick<ListItemProps, 'bottomBorder' | 'rightItem' | 'testID' | 'tracking' | 'trackingContext'> &
  Pick<ComponentProps<typeof OptionListItem>, 'iconName' | 'isNew' | 'badge'> &
  Pick<ComponentProps<typeof ProfileListItem>, 'icon'>;

/** A row of a settings page, as data. */
export interface SettingsItem<MessageKey extends string = string> extends Shown {
  /** The page that a press opens, unless there is an `onPress`. */
  route?: PlainRoute;
  onPress?: () => void;
  /** The label's key among the messages of the section. */
  labelMessageId?: MessageKey;
  /** The label as a plain text, where there is no message for it. */
  label?: string;
  /** How the row is drawn; by default as an `OptionItem`. */
  listComponent?: 'OptionItem' | 'ProfileItem' | 'Item';
}
