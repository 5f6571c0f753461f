import { useNavigation } from '@react-navigation/native';
import { useDeferredValue } from 'react';
import { PerformanceMeasureView } from '@/platform/performanceProfiler';
import { RouteNames } from '@/shared/navigation/routeNames';
import { Box } from '@/ui/layout/Box';
import { SearchHeader } from './SearchHeader';
import { SearchResults } from './SearchResults';
import { useHelpSearch } from './useHelpSearch';

/** Finds an article of the help centre. */
export function SearchHelpScreen() {
  const { goBack } = useNavigation();
  const search = useHelpSearch();
  // The list may lag behind the typed phrase, so that typing never waits for it.
  const shownSearch = useDeferredValue(search);

  return (
    <PerformanceMeasureView screenName={RouteNames.HELP_SEARCH} interactive={false}>
      <Box expanded colorMode="light" testID="search-store">
        <SearchHeader phrase={search.phrase} onChangeText={search.search} onCancel={goBack} />
        <SearchResults search={shownSearch} />
      </Box>
    </PerformanceMeasureView>
  );
}
