import { ListItem } from './ListItem';
import { OptionListItem } from './OptionListItem';
import { ProfileListItem } from './ProfileListItem';

/** The rows by kind, for menus that are built from data. */
export const List = { Item: ListItem, OptionItem: OptionListItem, ProfileItem: ProfileListItem };
