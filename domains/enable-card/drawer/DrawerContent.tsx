import { PerformanceMeasureView } from '@/platform/performanceProfiler';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { ECJParams } from '@/shared/domain/ecjParams';
import type { PurchaseUnlockChannel } from '@/shared/domain/purchase';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { InfoBox } from '@/ui/feedback/InfoBox';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { Box } from '@/ui/layout/Box';
import { HideOnClose } from '@/ui/layout/HideOnClose';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { ECJStep } from '../ECJStep';
import { Header } from './Header';
import { HowYouPay } from './HowYouPay';
import { drawerMessages as messages } from './messages';
import { Placeholder } from './Placeholder';
import { useDrawerViews } from './useDrawerViews';
import { WhereToPay } from './WhereToPay';

interface DrawerContentProps extends ECJParams {
  ecjAnywhereStep: ECJStep;
  unlockChannel: PurchaseUnlockChannel | null;
  onChannelPress: (channel: PurchaseUnlockChannel) => void;
  loading: boolean;
  error: boolean;
  onRetry: () => void;
}

/** Asks where and how the customer wants to pay. */
export function DrawerContent({
  ecjAnywhereStep,
  unlockChannel,
  onChannelPress,
  loading,
  error,
  onRetry,
  ...params
}: DrawerContentProps) {
  const { isVarboAnywhere = false, retailerLogo, retailerName, dynamicRewards, retailerStoreType } = params;
  const hasVoucher = Boolean(useLDFlag(BooleanFlag.VOUCHERS) && params.voucher);
  useDrawerViews(params, ecjAnywhereStep, hasVoucher);

  const step =
    isVarboAnywhere && ecjAnywhereStep === ECJStep.WHERE_TO_PAY ? (
      <WhereToPay onPress={onChannelPress} unlockChannel={unlockChannel} />
    ) : (
      <HowYouPay error={error} dynamicRewards={dynamicRewards} retailerStoreType={retailerStoreType} />
    );

  return (
    <PerformanceMeasureView screenName="ECJBottomDrawer" interactive={!loading}>
      <Box minHeight={255} testID="ecj-drawer-container">
        <HideOnClose />
        <Header
          isVarboAnywhere={isVarboAnywhere}
          ecjAnywhereStep={ecjAnywhereStep}
          retailerLogo={retailerLogo}
          retailerName={retailerName}
          loading={loading}
        />
        {hasVoucher && (
          <InfoBox
            type="INFO"
            mh="m"
            mb="m"
            // Keeps its room while the drawer loads: otherwise it would come to lie over the fading placeholder.
            opacity={loading ? 0 : 1}
            aria-hidden={loading}
            testID="ecj-voucher-available-info"
          >
            <FormattedMessage {...messages.voucherAvailable} type="CaptionBold" />
          </InfoBox>
        )}
        {!loading && error && (
          <Box ph="m" pb="m">
            <LoadFailure onRetry={onRetry} />
          </Box>
        )}
        {loading ? <Placeholder /> : step}
      </Box>
    </PerformanceMeasureView>
  );
}
