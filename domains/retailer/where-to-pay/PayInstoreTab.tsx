import { useSelector } from 'react-redux';
import { inStoreMessages } from '@/domains/card/messages';
import { customerInStoreAvailableSelector } from '@/state/customer/selectors';
import { useCardPushStatus } from '@/state/settings/useCardPushStatus';
import { whereToPayMessages as messages } from './messages';
import { PlaceTab, type PlaceTabProps } from './PlaceTab';

/** For paying in a store, with the phone's wallet. If the phone has no wallet, the tab says so and can't be chosen. */
export function PayInstoreTab({ selected, disabled, ...tab }: PlaceTabProps) {
  const inStoreAvailable = useSelector(customerInStoreAvailableSelector);
  const wallet = useCardPushStatus()?.activeWallet;

  const describe = () => {
    if (inStoreAvailable === false) return messages.useTapAndPayAtShopsComingSoon;
    return wallet === null ? inStoreMessages.notAvailable : messages.useTapAndPayAtShops;
  };
  const canChoose = Boolean(inStoreAvailable && wallet);
  return (
    <PlaceTab
      {...tab}
      title={inStoreMessages.payInstore}
      description={describe()}
      selected={canChoose && selected}
      disabled={disabled || !canChoose}
    />
  );
}
