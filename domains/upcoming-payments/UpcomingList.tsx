import { useScrollToTop } from '@react-navigation/native';
import { type ReactElement, useRef } from 'react';
import { SectionList } from 'react-native';
import styled from 'styled-components/native';
import type { EntryPlace } from '@/domains/purchases/entry/PaymentEntryContainer';
import type { DueInstalment, InstalmentDaySection } from '@/shared/domain/purchaseLists';
import { fetchTransactionHistory } from '@/state/customer/actions';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { ScrollView } from '@/ui/gestureViews';
import { usePullToRefresh } from '@/ui/hooks/usePullToRefresh';
import { RefreshControl } from '@/ui/layout/RefreshControl';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { upcomingMessages as messages } from './messages';
import { SectionListHeader } from './SectionListHeader';
import { useUpcomingPurchases } from './useUpcomingPurchases';

/** A day can be listed twice, if only some of its payments are overdue. */
export interface ListedDay extends InstalmentDaySection {
  day: string;
}

interface UpcomingListProps {
  today: string;
  days: ListedDay[];
  /** Called when the customer pulls the list down or presses "Try again". The list is fetched anew in any case. */
  onRefresh?: () => void;
  /** The calendar. */
  header: ReactElement;
  /** Stands below the calendar when no day is listed. */
  empty?: ReactElement;
  renderItem: (instalment: DueInstalment, place: EntryPlace) => ReactElement;
}

/** What is due, day by day. */
export function UpcomingList({ today, days, onRefresh, header, empty, renderItem }: UpcomingListProps) {
  const { stage, refresh: refreshList } = useUpcomingPurchases(today);
  const refresh = () => {
    refreshList();
    onRefresh?.();
  };
  const pull = usePullToRefresh(fetchTransactionHistory.loadingKey, refresh);
  const list = useRef<SectionList<DueInstalment, ListedDay>>(null);
  useScrollToTop(list);

  if (stage === 'loading') return <LoadingIndicator fullscreen />;
  if (stage === 'failed') return <LoadFailure fullscreen onRetry={refresh} />;
  if (stage === 'nothing due') {
    return (
      <FormattedMessage {...messages.noUpcomingInstalments} center mt="l" mh="m" testID="no-upcoming-copy" />
    );
  }
  return (
    <SectionListContainer
      ref={list}
      sections={days}
      keyExtractor={keyOf}
      renderSectionHeader={({ section }) => <SectionListHeader day={section.day} />}
      renderItem={({ item, index, section }) =>
        renderItem(item, {
          isFirstSectionItem: index === 0,
          isLastSectionItem: index === section.data.length - 1,
        })
      }
      ListHeaderComponent={header}
      ListEmptyComponent={empty}
      stickySectionHeadersEnabled={false}
      showsVerticalScrollIndicator={false}
      initialNumToRender={6}
      maxToRenderPerBatch={6}
      renderScrollComponent={(props) => <ScrollView {...props} />}
      refreshControl={<RefreshControl {...pull} />}
      testID="upcoming-sectionlist"
    />
  );
}

const keyOf = ({ transactionId, scheduleNumber }: DueInstalment) => `${transactionId}-${scheduleNumber}`;

const SectionListContainer = styled(SectionList<DueInstalment, ListedDay>).attrs({
  contentContainerStyle: { flexGrow: 1, paddingBottom: 24 },
})`
  background-color: ${({ theme }) => theme.colors.white};
`;
