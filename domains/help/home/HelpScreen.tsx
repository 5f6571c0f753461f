import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { useSelector } from 'react-redux';
import { PerformanceMeasureView } from '@/platform/performanceProfiler';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { customerDetailsSelector } from '@/state/customer/selectors';
import { LiveChat } from '@/ui/help/LiveChat';
import { Box } from '@/ui/layout/Box';
import { Divider } from '@/ui/layout/Divider';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { LiveChatRemindDrawer } from '../reminder/LiveChatRemindDrawer';
import { useLiveChatGate } from '../reminder/useLiveChatGate';
import { CarouselVideos } from './CarouselVideos';
import { ContinueChatting } from './ContinueChatting';
import { LegalDocuments } from './LegalDocuments';
import { messages } from './messages';
import { QuickLinks } from './QuickLinks';
import { RecentPurchases } from './RecentPurchases';
import { SearchPlaceholder } from './SearchPlaceholder';
import { useNamedArticle } from './useNamedArticle';

/** Where all help begins: articles, purchases, videos, documents and somebody to talk to. */
export function HelpScreen() {
  const { openIntercomArticle, openVideo } = useRouteParams<'Help'>();
  const firstName = useSelector(customerDetailsSelector)?.firstName;
  const { reminder, resetReminder, fireLiveChat, handleLiveChatClick } = useLiveChatGate();
  const scroller = useRef<ScrollViewInstance>(null);
  useScrollToTop(scroller);
  useNamedArticle(openIntercomArticle);

  return (
    <PerformanceMeasureView screenName={RouteNames.HELP}>
      <ScreenBox colorMode="light" expanded insetTopEnabled>
        <ScrollableBox ref={scroller} insetBottomEnabled>
          <Box minHeight={TWO_LINES} mh="m" mv="l">
            {firstName && (
              <FormattedMessage
                {...messages.hello}
                values={{ firstName }}
                type="Title1Regular"
                role="heading"
              />
            )}
          </Box>
          <SearchPlaceholder />
          <ContinueChatting />
          <QuickLinks />
          <RecentPurchases>
            <Divider lineHeight={4} />
            <CarouselVideos videoName={openVideo} />
            <Divider lineHeight={4} />
            <Box ph="m" pv="l">
              <LiveChat onLiveChatClick={handleLiveChatClick} />
            </Box>
            <Divider lineHeight={4} />
            <LegalDocuments />
          </RecentPurchases>
        </ScrollableBox>
        {reminder && (
          <LiveChatRemindDrawer
            reminder={reminder}
            resetDrawer={resetReminder}
            onLiveChatClick={fireLiveChat}
          />
        )}
      </ScreenBox>
    </PerformanceMeasureView>
  );
}

/** The room kept free for the greeting, in points: nothing below moves if the customer's name comes late. */
const TWO_LINES = 70;
