import { FlatList } from 'react-native';
import { commonMessages } from '@/i18n/commonMessages';
import { Button } from '@/ui/controls/Button';
import { useKeyboardRoom } from '@/ui/hooks/useKeyboardRoom';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { HelpRow } from '../HelpRow';
import { LoadingSkeleton } from './LoadingSkeleton';
import { messages } from './messages';
import { TopSearches } from './TopSearches';
import type { HelpSearch } from './useHelpSearch';
import { useOpenMatch } from './useOpenMatch';

/** Lists the articles that were found. Without any, it shows the top searches, a placeholder or what went wrong. */
export function SearchResults({ search }: { search: HelpSearch }) {
  const keyboardRoom = useKeyboardRoom();
  const openMatch = useOpenMatch(search.phrase);
  return (
    <FlatList
      {...keyboardRoom}
      data={search.isLongEnough ? search.matches : []}
      keyExtractor={({ id }) => id}
      renderItem={({ item: { id, title } }) => <HelpRow label={title} border onPress={() => openMatch(id)} />}
      ListEmptyComponent={<WithoutMatches search={search} />}
      testID="help-search-results"
    />
  );
}

function WithoutMatches({
  search: { phrase, search, isLongEnough, isSearching, hasFailed },
}: {
  search: HelpSearch;
}) {
  if (!isLongEnough) return <TopSearches onChoose={search} />;
  if (isSearching) return <LoadingSkeleton />;
  if (hasFailed) return <Failure onRetry={() => search(phrase)} />;
  return <FormattedMessage {...messages.noResults} type="Subheadline" center m="m" role="status" />;
}

const Failure = ({ onRetry }: { onRetry: () => void }) => (
  <Box gap={16} p="m">
    <FormattedMessage {...commonMessages.genericErrorMessage} type="Subheadline" center role="alert" />
    <Button
      variant="secondary"
      title={commonMessages.tryAgain}
      onPress={onRetry}
      testID="help-search-retry"
    />
  </Box>
);
