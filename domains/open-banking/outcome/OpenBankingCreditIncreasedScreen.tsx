import { TrackingContext } from '@/shared/domain/tracking';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { LimitOutcome } from './LimitOutcome';
import { increasedMessages as messages } from './messages';

/** Shown when the data from the customer's bank has raised their credit limit. */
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
