import { useSelector } from 'react-redux';
import { customerInStoreAvailableSelector } from '@/state/customer/selectors';
import { settingsCardPushActiveWalletSelector } from '@/state/settings/selectors';
import { whereToPayMessages as messages } from './messages';
import { PlaceTab, type PlaceTabProps } from './PlaceTab';

/** In a store the card pays from the phone's wallet. Who has none is told so. */
export function PayInstoreTab({ selected, disabled, ...tab }: PlaceTabProps) {
  const inStoreAvailable = useSelector(customerInStoreAvailableSelector) === true;
  const hasWallet = Boolean(useSelector(settingsCardPushActiveWalletSelector));

  const describe = () => {
    if (!inStoreAvailable) return messages.useTapAndPayAtShopsComingSoon;
    return hasWallet ? messages.useTapAndPayAtShops : messages.notAvailable;
  };
  const canChoose = inStoreAvailable && hasWallet;
  return (
    <PlaceTab
      {...tab}
      title={messages.payInstore}
      description={describe()}
      selected={canChoose && selected}
      disabled={disabled || !canChoose}
    />
  );
}
