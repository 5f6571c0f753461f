import { useSelector } from 'react-redux';
import { TrackingContext } from '@/shared/domain/tracking';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { settingsCardPushStatusSelector } from '@/state/settings/selectors';
import { cardCta, trackBanner } from '@/ui/banners/bannerEvents';
import { DarkBanner } from '@/ui/banners/DarkBanner';
import type { DashboardBanner } from '@/ui/banners/DashboardBanner';
import { addToWalletBannerMessages as messages } from './messages';

/** Offered while the phone has a wallet that can take the Varbo card. */
export function useAddToWalletBanner(): DashboardBanner | undefined {
  const canPushCard = useSelector(settingsCardPushStatusSelector)?.canPushCard;
  if (!canPushCard) return;

  const addNow = () => {
    // Analytics counts this tap as one on the banner for outstanding tasks.
    trackBanner(TrackingContext.BANNER_OUTSTANDING_TASKS);
    navigate(...destinations.inStoreWelcome);
  };
  const banner = (
    <DarkBanner
      iconName="CreditCard"
      title={messages.unlockTapAndPay}
      description={messages.addToWallet}
      ctaProps={{
        title: messages.addNow,
        onPress: addNow,
        tracking: cardCta(
          'Unlock Tap and Pay',
          'Add Varbo to your digital wallet to Tap and Pay on the go.',
          'Add now',
        ),
        testID: 'btn-add-to-wallet-banner',
      }}
      testID="add-to-wallet-banner"
    />
  );
  return { Component: () => banner };
}
