import { renderHook } from '@testing-library/react-native';
import { sendBankEvent } from '@/platform/bankLinking';
import { clearJournal, told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { useBankEvents } from './useBankEvents';

test('analytics hears which bank the customer chooses, as long as the dashboard exists', async () => {
  await initMixpanel(undefined, 'token');
  clearJournal();
  const { unmount } = await renderHook(useBankEvents);
  const bank = { institutionName: 'Harbour Mutual', requestId: 'r1', linkSessionId: 's1' };
  sendBankEvent('OPEN');
  sendBankEvent('SELECT_INSTITUTION', bank);
  await unmount();
  sendBankEvent('SELECT_INSTITUTION', bank);
  const details = { bank_name: 'Harbour Mutual', request_id: 'r1', link_session_id: 's1' };
  expect(told('analytics', 'track')).toEqual([
    ['open_banking_bank_selected', expect.objectContaining(details)],
  ]);
});
