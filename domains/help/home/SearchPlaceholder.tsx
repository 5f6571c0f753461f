import { useNavigation } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { RouteNames } from '@/shared/navigation/routeNames';
import { colors } from '@/shared/theme/colors';
import { Icon } from '@/ui/icons/Icon';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { messages } from './messages';

/** Looks like a field and leads to the search, which has one. A real one would keep the keyboard from getting past. */
export function SearchPlaceholder() {
  const { navigate } = useNavigation();
  const { formatMessage } = useIntl();
  return (
    <SelectableBox
      horizontal
      centered
      gap={16}
      minHeight={44}
      mh="m"
      ph="m"
      borderRadius={25}
      borderWidth={1}
      borderColor={colors.slate}
      onPress={() => navigate(RouteNames.HELP_SEARCH)}
      accessibilityLabel={formatMessage(messages.searchPlaceholder)}
      testID="help-search"
    >
      <Icon name="MagnifyingGlass" size={20} />
      <FormattedMessage {...messages.searchPlaceholder} color="darkGrey" expanded numberOfLines={1} />
    </SelectableBox>
  );
}
