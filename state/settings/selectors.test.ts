import { stateWith } from '@/testing/startSagas';
import { getOpenBankingInstitutions } from './selectors';

test('banks that cannot be chosen are left out', () => {
  const banks = ['monday_bank', 'starling_ob', 'sunday_bank'].map((id) => ({ id, name: id }));
  const state = stateWith({ settings: { openBankingInstitutions: { institutions: banks } } });
  expect(getOpenBankingInstitutions(state).institutions).toEqual([banks[0], banks[2]]);
  expect(getOpenBankingInstitutions(stateWith()).institutions).toBeUndefined();
});
