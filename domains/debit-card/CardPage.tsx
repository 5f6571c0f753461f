import { useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { authActiveRouterSelector } from '@/state/auth/selectors';
import { ActiveRouter } from '@/state/auth/types';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { LinkedCardScreen } from './LinkedCardScreen';
import { PaymentCardScreen } from './PaymentCardScreen';

/** Shows the debit card alone or beside the Varbo card. In the app a flag decides that, and guests always see both. */
export function CardPage() {
  const isSeparate = useLDFlag(BooleanFlag.SEPARATE_LINKED_CARDS_SCREEN);
  const isInApp = useSelector(authActiveRouterSelector) === ActiveRouter.APP;
  return isSeparate && isInApp ? <PaymentCardScreen /> : <LinkedCardScreen />;
}
