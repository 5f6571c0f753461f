import { useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { useSelector } from 'react-redux';
import { customerLimitBuilderSelector } from '@/state/customer/selectors';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { CreditBuilderSummary } from './CreditBuilderSummary';
import { FAQSection } from './faq/FAQSection';
import { LimitFigures } from './LimitFigures';
import { LimitNote } from './LimitNote';
import { messages } from './messages';
import { TaskPanels } from './tasks/TaskPanels';
import { useLimitVisit } from './useLimitVisit';

/** How high the customer's limit is, how it has moved, and what raises it. */
export function CreditLimitScreen() {
  const page = useRef<ScrollViewInstance>(null);
  const { hasFailed, load } = useLimitVisit();
  const builder = useSelector(customerLimitBuilderSelector);
  // Without stored figures the questions about limits come first, and the payment history last.
  const [isFirstLook] = useState(!builder);

  return (
    <ScreenBox expanded colorMode="light">
      <ScrollableBox ref={page} showsVerticalScrollIndicator={false} insetBottomEnabled pb="s">
        {builder || !hasFailed ? (
          <LimitFigures />
        ) : (
          <Box mt="l" ph="m">
            <LoadFailure onRetry={load} />
          </Box>
        )}
        <LimitNote hasFailed={hasFailed && builder !== undefined} />
        {isFirstLook ? (
          <FAQSection />
        ) : (
          <CreditBuilderSummary summary={builder?.summary} title={messages.yourPaymentHistory} />
        )}
        <TaskPanels />
        {isFirstLook ? (
          <CreditBuilderSummary summary={builder?.summary} title={messages.payOnTimeToBoostLimit} />
        ) : (
          <FAQSection scrollRef={page} />
        )}
      </ScrollableBox>
    </ScreenBox>
  );
}
