import { useNavigation, useRoute } from '@react-navigation/native';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { NavHeader } from '@/ui/headers/NavHeader';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { CopiedVoucher } from './CopiedVoucher';
import { useTripToShop } from './useTripToShop';

/** Enables the card on the way to the shop. Before that it shows the voucher that the customer has chosen, if any. */
export function RetailerInterstitial() {
  const { voucher } = useRouteParams<'RetailerInterstitial'>();
  useTripToShop(Boolean(voucher));

  return (
    <ScreenBox colorMode="light" expanded insetBottomEnabled testID="retailer-interstitial-screen">
      <NavHeader navigation={useNavigation()} route={useRoute()} />
      {voucher ? (
        <CopiedVoucher voucher={voucher} />
      ) : (
        <LoadingIndicator fullscreen colorMode="light" testID="retailer-interstitial-loading-indicator" />
      )}
    </ScreenBox>
  );
}
