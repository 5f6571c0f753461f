import { useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { authActiveRouterSelector } from '@/state/auth/selectors';
import { ActiveRouter } from '@/state/auth/types';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { LinkedCardScreen } from './LinkedCardScreen';
import { PaymentCardScreen } from './PaymentCardScreen';

/** In the app a flag decides whether the debit card has a page of its own. */
export function CardPage() {
  const isSeparate = useLDFlag(BooleanFlag.SEPARATE_LINKED_CARDS_SCREEN);
  const isInApp = useSelector(authActiveRouterSelector) === ActiveRouter.APP;
  return isSeparate && isInApp ? <PaymentCardScreen /> : <LinkedCardScreen />;
}
