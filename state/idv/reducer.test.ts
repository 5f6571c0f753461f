import type { UnknownAction } from '@reduxjs/toolkit';
import { fetchApplicantId, fetchCheckApplicant } from './actions';
import { idvReducer } from './reducer';

const stateAfter = (...actions: UnknownAction[]) =>
  actions.reduce(idvReducer, idvReducer(undefined, { type: '' }));

test('the outcome of a check stands until the next check or applicant', () => {
  const start = fetchCheckApplicant.start({ document: { front: { id: 'document' } } });
  const failed = [start, fetchCheckApplicant.error()];
  const applicant = fetchApplicantId.success({ id: 'applicant', token: 'token' });
  expect(stateAfter(...failed).documentStatus).toBe('error');
  expect(stateAfter(...failed, start).documentStatus).toBeUndefined();
  expect(stateAfter(...failed, start, fetchCheckApplicant.success('invalid')).documentStatus).toBe('invalid');
  expect(stateAfter(...failed, applicant)).toEqual({ applicantId: 'applicant', onfidoToken: 'token' });
});
