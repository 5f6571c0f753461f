import { useIntl } from 'react-intl';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { colors } from '@/shared/theme/colors';
import { StoresEnum } from '@/state/customer/types';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { AbsoluteFillStyle } from '@/ui/layout/styleFragments';
import { StyledText } from '@/ui/text/StyledText';
import { useCurrentStorefrontSoon } from '../currentStorefront';
import { messages } from './messages';
import { RetailerSearchRotatingPlaceholders } from './RetailerSearchRotatingPlaceholders';

const HEIGHT = 44;

interface SearchBoxProps {
  onSearch: () => void;
  /** On the online tab, examples of what can be searched for take turns in the box. */
  rotates?: boolean;
}

/** Looks like a field and leads to the search screen, which has one. */
export function SearchBox({ onSearch, rotates = false }: SearchBoxProps) {
  const { formatMessage } = useIntl();
  const currentStorefront = useCurrentStorefrontSoon();
  const isOnline = currentStorefront === StoresEnum.ONLINE;
  const placeholder = formatMessage(isOnline ? messages.onlinePlaceholder : messages.inStorePlaceholder);
  return (
    <Box expanded>
      <SelectableBox
        horizontal
        centered
        height={HEIGHT}
        pl="m"
        borderRadius={25}
        borderWidth={1}
        borderColor={colors.slate}
        activeOpacity={0.25}
        onPress={onSearch}
        tracking={{ eventName: 'search_input_focused', params: { storefrontType: currentStorefront } }}
        accessibilityLabel={placeholder}
        testID="storefront-search-box-initial"
      >
        <Icon name="MagnifyingGlass" size={20} />
      </SelectableBox>
      <Hint aria-hidden>
        {isOnline && rotates ? (
          <RetailerSearchRotatingPlaceholders height={HEIGHT} testID="storefront-rotating-search-hint" />
        ) : (
          <StyledText
            color="darkGrey"
            numberOfLines={1}
            allowFontScaling={false}
            testID="storefront-search-hint"
          >
            {placeholder}
          </StyledText>
        )}
      </Hint>
    </Box>
  );
}

/** Lies over the box, not in it: for screen readers the box keeps one name while the hints take turns. */
const Hint = styled(View)`
  ${AbsoluteFillStyle}
  left: 53px;
  right: 16px;
  justify-content: center;
  pointer-events: none;
`;
