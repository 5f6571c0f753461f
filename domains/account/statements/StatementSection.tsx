import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { messages } from './messages';
import { StatementCard } from './StatementCard';
import type { StatementPeriod } from './statementDates';
import { useAnnualStatements } from './useAnnualStatements';

interface StatementSectionProps {
  /** Called when the customer wants to see the purchases of a statement's year. */
  onPress: (period: StatementPeriod) => void;
}

export function StatementSection({ onPress }: StatementSectionProps) {
  const { statements, hasFailed, retry } = useAnnualStatements();
  if (!statements) {
    return hasFailed ? (
      <LoadFailure fullscreen onRetry={retry} />
    ) : (
      <LoadingIndicator fullscreen colorMode="light" testID="statement-loading" />
    );
  }
  return (
    <>
      {statements.map((statement) => (
        <StatementCard key={statement.startDate} statement={statement} onPress={onPress} />
      ))}
      <FormattedMessage {...messages.nextStatement} color="darkGrey" center m="l" />
    </>
  );
}
