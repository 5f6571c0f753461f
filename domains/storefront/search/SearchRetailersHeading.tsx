import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { Platform, View } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { CountryCode } from '@/shared/domain/country';
import { useCountry } from '@/state/app/useCountry';
import { StoresEnum } from '@/state/customer/types';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { Button } from '@/ui/controls/Button';
import { searchInputMessages } from '@/ui/forms/messages';
import { SearchInput } from '@/ui/forms/SearchInput';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { RetailerSearchRotatingPlaceholders } from '../header/RetailerSearchRotatingPlaceholders';
import { messages } from './messages';

interface SearchRetailersHeadingProps {
  searchText: string;
  onChangeText: (text: string) => void;
  onClear: () => void;
  goBack: () => void;
  /** Where the storefront's search box stood, in points from the top. */
  searchFieldPosY?: number;
  currentStore: StoresEnum;
}

const FIELD_HEIGHT = 44;
const HEIGHT = FIELD_HEIGHT + (Platform.OS === 'ios' ? 12 : 16);

/** The search field. It slides up from where the storefront's search box was. */
export function SearchRetailersHeading({
  searchText,
  onChangeText,
  onClear,
  goBack,
  searchFieldPosY = 0,
  currentStore,
}: SearchRetailersHeadingProps) {
  const { formatMessage } = useIntl();
  const { top } = useSafeAreaInsets();
  const { countryCode } = useCountry();
  const hasRotatingTerms = useLDFlag(BooleanFlag.STOREFRONT_SEARCH_ROTATING_PLACEHOLDERS);
  const isRotating = hasRotatingTerms && currentStore === StoresEnum.ONLINE && countryCode === CountryCode.GB;

  const way = useSharedValue(1);
  useEffect(() => way.set(withTiming(0, { duration: 300 })), [way]);
  const arrive = useAnimatedStyle(() => ({
    transform: [
      { translateX: 15 * way.get() },
      { translateY: Math.max(0, searchFieldPosY) * way.get() },
      { scaleX: 1 + 0.1 * way.get() },
    ],
  }));

  return (
    <Box horizontal centered ph="m" paddingTop={top} minHeight={HEIGHT + top} colorMode="light">
      <AnimatedBox expanded style={arrive}>
        <SearchInput
          autoFocus
          returnKeyType="done"
          value={searchText}
          onChangeText={onChangeText}
          onClear={onClear}
          // The hint is drawn below: in the field, a browser would cut a long one off in the middle of a letter.
          placeholder=" "
          aria-label={formatMessage(searchInputMessages.placeholder)}
          testID="search-input"
        />
        {!searchText && (
          <Hint aria-hidden>
            {isRotating ? (
              <RetailerSearchRotatingPlaceholders
                height={FIELD_HEIGHT}
                testID="storefront-rotating-search-hint"
              />
            ) : (
              <FormattedMessage {...searchInputMessages.placeholder} color="darkGrey" numberOfLines={1} />
            )}
          </Hint>
        )}
      </AnimatedBox>
      <Button
        variant="text"
        title={messages.cancel}
        titleType="Subheadline"
        onPress={goBack}
        ml="s"
        testID="cancel-search-button"
      />
    </Box>
  );
}

const Hint = styled(View)`
  position: absolute;
  left: 54px;
  right: 16px;
  height: ${FIELD_HEIGHT}px;
  justify-content: center;
  pointer-events: none;
`;
