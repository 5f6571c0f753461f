import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useRequestState } from '@/shared/store/useRequestState';
import { fetchAnnualStatements } from '@/state/spend/statements/actions';
import { annualStatementsSelector } from '@/state/spend/statements/selectors';

/** The annual statements. They are fetched only once, since a new one comes just once a year. */
export function useAnnualStatements() {
  const dispatch = useDispatch();
  const statements = useSelector(annualStatementsSelector);
  const { error: hasFailed } = useRequestState(fetchAnnualStatements.loadingKey);
  const isMissing = statements === undefined;

  useEffect(() => {
    if (isMissing) dispatch(fetchAnnualStatements.start());
  }, [dispatch, isMissing]);

  return { statements, hasFailed, retry: () => dispatch(fetchAnnualStatements.start()) };
}
