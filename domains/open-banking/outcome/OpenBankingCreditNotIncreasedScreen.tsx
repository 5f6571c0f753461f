import { TrackingContext } from '@/shared/domain/tracking';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { LimitOutcome } from './LimitOutcome';
import { notIncreasedMessages as messages } from './messages';

/** The limit stays. Another account may raise it, where the back end says so. */
export function OpenBankingCreditNotIncreasedScreen() {
  const { shouldTryAgain } = useRouteParams<'OpenBankingCreditNotIncreased'>() ?? {};
  return (
    <LimitOutcome
      title={messages.title}
      paragraphs={[
        messages.description,
        shouldTryAgain ? messages.descriptionNewLineShouldTryAgain : messages.descriptionNewLine,
      ]}
      button={{
        title: messages.spendNow,
        eventName: TrackingContext.SPEND_LIMIT_NOT_INCREASED_CONTINUE,
        onPress: () =>
          navigate(...(shouldTryAgain ? destinations.connectedAccounts : destinations.dashboard())),
      }}
    />
  );
}
