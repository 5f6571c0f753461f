import { clearJournal, told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { initDD } from '@/services/logging';
import { reportExit } from './reportExit';

beforeAll(async () => {
  await initMixpanel(undefined, 'token');
  await initDD({ clientToken: 'token', environmentName: 'test', rumAppId: 'app' });
});
beforeEach(clearJournal);

const metadataJson = '{"status":"failed"}';

test.each([
  ['INVALID_LINK_TOKEN', 'error', 'open_banking_link_started_error'],
  ['PLANNED_MAINTENANCE', 'warn', 'open_banking_link_started_error'],
  ['INSTITUTION_DOWN', 'warn', 'open_banking_bank_selected_error'],
  ['INVALID_CREDENTIALS', 'info', undefined],
])('%s goes to the log as %s, and to analytics as %s', (errorCode, level, event) => {
  reportExit({ error: { errorCode, errorMessage: 'no' }, metadata: { requestId: 'r1', metadataJson } });
  const context = expect.objectContaining({ errorCode, status: 'failed' });
  expect(told('remoteLogging', level)).toEqual([['Plaid: no', context]]);
  const events = told('analytics', 'track').map(([name]) => name);
  expect(events).toEqual(['open_banking_introduction_close', ...(event ? [event] : [])]);
});

test('an exit without an error is not logged, and details that cannot be read are left out', () => {
  reportExit({ metadata: {} });
  reportExit({ error: { errorCode: '', errorMessage: 'no' }, metadata: {} });
  expect(told('remoteLogging', 'warn')).toEqual([]);
  reportExit({ error: { errorCode: 'NOT_FOUND', errorMessage: 'no' }, metadata: { metadataJson: '{' } });
  expect(told('remoteLogging', 'warn')[0]?.[1]).toMatchObject({ errorCode: 'NOT_FOUND' });
});
