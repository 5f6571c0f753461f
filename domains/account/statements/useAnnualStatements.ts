import { useDispatch, useSelector } from 'react-redux';
import { useRequestState } from '@/shared/store/useRequestState';
import { fetchAnnualStatements } from '@/state/spend/statements/actions';
import { annualStatementsSelector } from '@/state/spend/statements/selectors';
import { useWhen } from '@/ui/hooks/useWhen';

/** The annual statements. They are fetched only once, since a new one comes just once a year. */
export function useAnnualStatements() {
  const dispatch = useDispatch();
  const statements = useSelector(annualStatementsSelector);
  const { error: hasFailed } = useRequestState(fetchAnnualStatements.loadingKey);

  useWhen(statements === undefined, () => dispatch(fetchAnnualStatements.start()));

  return { statements, hasFailed, retry: () => dispatch(fetchAnnualStatements.start()) };
}
