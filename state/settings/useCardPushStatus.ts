import { useSelector } from 'react-redux';
import { useFetchMissing } from '@/shared/store/useFetchMissing';
import { updateCardPushStatus } from './actions';
import { settingsCardPushStatusSelector } from './selectors';

/** Whether the Varbo card is in a wallet of the phone, or can be added. Fetched if missing, and null until then. */
export function useCardPushStatus() {
  const status = useSelector(settingsCardPushStatusSelector);
  useFetchMissing(updateCardPushStatus, status === null);
  return status;
}
