import { useSelector } from 'react-redux';
import type { ECJParams } from '@/shared/domain/ecjParams';
import { storefrontCurrentStoreSelector } from '@/state/customer/selectors';
import { StoresEnum } from '@/state/customer/types';
import { Box } from '@/ui/layout/Box';
import { ShopsFailure } from '../loading/ShopsFailure';
import { EmptySearch } from './EmptySearch';
import { LoadingSkeleton } from './LoadingSkeleton';
import { RecentRetailers } from './RecentRetailers';
import { SearchResults } from './SearchResults';
import type { useRetailerSearch } from './useRetailerSearch';

interface FoundRetailersProps {
  search: ReturnType<typeof useRetailerSearch>;
  goToRetailer: (retailer: ECJParams) => void;
  goToVarboAnywhere: () => void;
}

/** Everything below the search field: the shops found, recent shops, or a skeleton or failure. */
export function FoundRetailers({ search, goToRetailer, goToVarboAnywhere }: FoundRetailersProps) {
  const isOnline = useSelector(storefrontCurrentStoreSelector) === StoresEnum.ONLINE;
  const { searchTerm, isSearching, isAboutToSearch, isAnswered, hasFailed } = search;

  if (isSearching) return <LoadingSkeleton />;
  if (hasFailed) return <ShopsFailure onRetry={search.searchAgain} />;
  if (!searchTerm) return isOnline && <RecentRetailers goToRetailer={goToRetailer} />;
  return (
    <SearchResults
      result={search.result}
      searchTerm={search.resultTerm}
      goToRetailer={goToRetailer}
      empty={
        <Box>
          {isAboutToSearch && <LoadingSkeleton />}
          {isAnswered && <EmptySearch searchText={searchTerm} onPress={goToVarboAnywhere} />}
        </Box>
      }
    />
  );
}
