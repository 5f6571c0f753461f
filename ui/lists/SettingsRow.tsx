import type { MessageDescriptor } from 'react-intl';
import { useDispatch } from 'react-redux';
import { navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { setPurchaseDefaultSettingOrigin } from '@/state/spend/unlock/actions';
import { StyledText } from '../text/StyledText';
import { useTextValue } from '../text/TextValue';
import { ListItem } from './ListItem';
import { OptionListItem } from './OptionListItem';
import { ProfileListItem } from './ProfileListItem';
import type { SettingsItem } from './SettingsItem';

interface SettingsRowProps extends Omit<SettingsItem, 'labelMessageId'> {
  label: string;
  /** Takes the place of `label` in a row that is drawn as an option. */
  message?: MessageDescriptor;
}

export function SettingsRow({ route, onPress, listComponent, message, ...row }: SettingsRowProps) {
  const dispatch = useDispatch();
  const optionLabel = useTextValue(message ?? row.label);

  const open = () => {
    if (!route) return;
    // The page for default purchase settings needs to know where it was opened from.
    if (route === RouteNames.DEFAULT_PURCHASE_SETTINGS) {
      dispatch(setPurchaseDefaultSettingOrigin(RouteNames.VARBO_CARD));
    }
    navigate(route);
  };

  const item = { ...row, colorMode: 'light', onPress: onPress ?? (route && open) } as const;
  if (listComponent === 'Item')
    return <ListItem {...item} labelItem={<StyledText>{row.label}</StyledText>} />;
  if (listComponent === 'ProfileItem') return <ProfileListItem {...item} />;
  return <OptionListItem {...item} label={optionLabel} />;
}
