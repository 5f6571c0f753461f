import { useSelector } from 'react-redux';
import { useFetchMissing } from '@/shared/store/useFetchMissing';
import { updateCardPushStatus } from './actions';
import { settingsCardPushStatusSelector } from './selectors';

/** How the Varbo card stands with the phone's wallets: null while that isn't known. Then it is asked for. */
export function useCardPushStatus() {
  const status = useSelector(settingsCardPushStatusSelector);
  useFetchMissing(updateCardPushStatus, status === null);
  return status;
}
