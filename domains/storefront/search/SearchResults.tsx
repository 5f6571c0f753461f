import type { ReactElement } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { SectionList } from 'react-native';
import { useSelector } from 'react-redux';
import type { ECJParams } from '@/shared/domain/ecjParams';
import type { Retailer, RetailerSearchResult } from '@/shared/domain/retailerRecords';
import { storefrontCurrentStoreSelector } from '@/state/customer/selectors';
import { StoresEnum } from '@/state/customer/types';
import { useKeyboardRoom } from '@/ui/hooks/useKeyboardRoom';
import { keyOfRetailer } from '../rows/keyOfRetailer';
import { messages } from './messages';
import { RecommendedSearch } from './RecommendedSearch';
import { SearchedRetailer } from './SearchedRetailer';
import { SectionTitle } from './SectionTitle';
import { useSuggestions } from './useSuggestions';

interface SearchResultsProps {
  result?: RetailerSearchResult;
  /** The words that were searched for. */
  searchTerm?: string;
  goToRetailer: (retailer: ECJParams) => void;
  /** Shown if there is no shop to show. */
  empty: ReactElement;
}

interface Section {
  title?: MessageDescriptor;
  data: Retailer[];
  testIdPrefix: string;
}

/** The shops that were found, and some that the customer may like better. */
export function SearchResults({ result, searchTerm, goToRetailer, empty }: SearchResultsProps) {
  const keyboardRoom = useKeyboardRoom();
  const isOnline = useSelector(storefrontCurrentStoreSelector) === StoresEnum.ONLINE;
  const { list = [], betterDeals = [] } = result ?? {};
  const suggestions = useSuggestions(isOnline && isSingleMatch(list) ? list[0]?.id : undefined);
  const sections: Section[] = [
    { data: list, testIdPrefix: 'search-result' },
    // The suggestions come above these shops, and would push them away under the finger if they came later.
    { title: messages.youMightAlsoLike, data: suggestions ? betterDeals : [], testIdPrefix: 'better-deal' },
  ].filter(({ data }) => data.length > 0);

  return (
    <SectionList
      {...keyboardRoom}
      sections={sections}
      keyExtractor={keyOfRetailer}
      stickySectionHeadersEnabled={false}
      renderSectionHeader={({ section: { title } }) => (title ? <SectionTitle {...title} /> : null)}
      renderItem={({ item, section: { data, testIdPrefix } }) => (
        <SearchedRetailer
          retailer={item}
          position={data.findIndex(({ id }) => id === item.id)}
          searchTerm={searchTerm}
          goToRetailer={goToRetailer}
          testIdPrefix={testIdPrefix}
        />
      )}
      renderSectionFooter={() =>
        suggestions ? <RecommendedSearch retailers={suggestions} goToRetailer={goToRetailer} /> : null
      }
      ListEmptyComponent={empty}
    />
  );
}

/** A shop and its gift card count as one match. */
const isSingleMatch = (list: readonly Retailer[]) =>
  list.length === 1 ||
  (list.length === 2 && list.some(({ companyName = '' }) => companyName.toLowerCase().includes('gift card')));
