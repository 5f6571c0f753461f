import { TrackingContext } from '@/shared/domain/tracking';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { LimitOutcome } from './LimitOutcome';
import { increasedMessages as messages } from './messages';

/** The bank's figures have raised the limit. */
export const OpenBankingCreditIncreasedScreen = () => (
  <LimitOutcome
    title={messages.title}
    paragraphs={[messages.description, messages.descriptionNewLine]}
    button={{
      title: messages.spendNow,
      eventName: TrackingContext.SPEND_LIMIT_INCREASED_CONTINUE,
      onPress: () => navigate(...destinations.dashboard()),
    }}
  />
);
