import { TrackingContext } from '@/shared/domain/tracking';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { LimitOutcome } from './LimitOutcome';
import { notIncreasedMessages as messages } from './messages';

/** Shown when the credit limit stays as it is. With `shouldTryAgain`, another bank account may still raise it. */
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
