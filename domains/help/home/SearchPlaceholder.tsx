import { useNavigation } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { WebURLS } from '@/shared/config/webUrls';
import { CountryCode } from '@/shared/domain/country';
import { RouteNames } from '@/shared/navigation/routeNames';
import { colors } from '@/shared/theme/colors';
import { useCountry } from '@/state/app/useCountry';
import { Icon } from '@/ui/icons/Icon';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { messages } from './messages';

/** Looks like a field, but is a button that opens the search. A real field would open it on a press of Tab. */
export function SearchPlaceholder() {
  const { navigate } = useNavigation();
  const { formatMessage } = useIntl();
  const { countryCode, openLinkCallback } = useCountry();
  // The search is part of the live chat, which can't start in Ireland.
  const open =
    countryCode === CountryCode.IE
      ? openLinkCallback(WebURLS.CUSTOMER_SUPPORT)
      : () => navigate(RouteNames.HELP_SEARCH);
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
      onPress={open}
      accessibilityLabel={formatMessage(messages.searchPlaceholder)}
      testID="help-search"
    >
      <Icon name="MagnifyingGlass" size={20} />
      <FormattedMessage {...messages.searchPlaceholder} color="darkGrey" expanded numberOfLines={1} />
    </SelectableBox>
  );
}
