import { useIntl } from 'react-intl';
import { Platform, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { Button } from '@/ui/controls/Button';
import { SearchInput } from '@/ui/forms/SearchInput';
import { Box } from '@/ui/layout/Box';
import { AbsoluteFillStyle } from '@/ui/layout/styleFragments';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { messages } from './messages';

interface SearchHeaderProps {
  phrase: string;
  onChangeText: (text: string) => void;
  onCancel: () => void;
}

const HEIGHT = 44 + (Platform.OS === 'ios' ? 12 : 16);

export function SearchHeader({ phrase, onChangeText, onCancel }: SearchHeaderProps) {
  const { formatMessage } = useIntl();
  const { top } = useSafeAreaInsets();
  return (
    <Box horizontal centered ph="m" paddingTop={top} minHeight={HEIGHT + top}>
      <Box expanded>
        <SearchInput
          autoFocus
          autoCorrect={false}
          returnKeyType="search"
          value={phrase}
          onChangeText={onChangeText}
          // The hint is drawn below: a browser would cut a long placeholder off in the middle of a letter.
          placeholder=" "
          aria-label={formatMessage(messages.searchPlaceholder)}
          testID="search-input"
        />
        {!phrase && (
          <Hint aria-hidden>
            <FormattedMessage {...messages.searchPlaceholder} color="darkGrey" numberOfLines={1} />
          </Hint>
        )}
      </Box>
      <Button
        variant="text"
        title={messages.cancel}
        titleType="Subheadline"
        onPress={onCancel}
        ml="s"
        testID="cancel-search-button"
      />
    </Box>
  );
}

const Hint = styled(View)`
  ${AbsoluteFillStyle}
  left: 54px;
  right: 16px;
  justify-content: center;
  pointer-events: none;
`;
