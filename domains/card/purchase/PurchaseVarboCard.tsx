import { useSelector } from 'react-redux';
import { useSmartlookSensitiveRef } from '@/services/sessionRecording';
import { PurchaseUnlockChannel } from '@/shared/domain/purchase';
import { TrackingScreenName, TrackingSubFeature } from '@/shared/domain/tracking';
import { retailerPurchaseUnlockChannelSelector } from '@/state/spend/unlock/selectors';
import { TouchArea } from '@/ui/controls/TouchArea';
import { Box } from '@/ui/layout/Box';
import { BelowCard } from '../BelowCard';
import { CreditCardImage } from '../picture/CreditCardImage';
import { AddToWalletButton } from '../wallet/AddToWalletButton';
import { CardLine, type PurchaseSituation } from './CardLine';
import { usePurchaseCard } from './usePurchaseCard';

interface PurchaseVarboCardProps extends PurchaseSituation {
  accessibilityLabel?: string;
  testID?: string;
}

/** The Varbo card in the purchase journey, before and after it is enabled. */
export function PurchaseVarboCard({
  accessibilityLabel,
  testID = 'varbo-card-touchable',
  ...situation
}: PurchaseVarboCardProps) {
  const { isVarboAnywhere, unlockActive, showAddToWalletButton } = situation;
  const channel = useSelector(retailerPurchaseUnlockChannelSelector);
  const isInStore = channel === PurchaseUnlockChannel.INSTORE;
  const { virtualCard, shownDetails, isCardLoading, isCopied, tap } = usePurchaseCard(unlockActive);

  return (
    <Box
      ref={useSmartlookSensitiveRef(true)}
      centered
      width="100%"
      colorMode="light"
      ph="l"
      role="group"
      aria-label="Varbo Card"
    >
      <TouchArea onPress={unlockActive ? tap : undefined} testID={testID}>
        <CreditCardImage
          virtualCard={virtualCard}
          unsecurePan={shownDetails?.PAN}
          unsecureCvv={shownDetails?.CVV}
          isCardLoading={isCardLoading}
          accessibilityLabel={accessibilityLabel}
          testID="varbo-card-image"
        />
      </TouchArea>
      <BelowCard isCardLoading={isCardLoading}>
        <CardLine {...situation} isCopied={isCopied} onPress={tap} />
      </BelowCard>
      {isInStore && (
        <Box mv={showAddToWalletButton ? 'm' : 'none'}>
          <AddToWalletButton
            isVarboAnywhere={isVarboAnywhere}
            tracking={{
              params: {
                screen_name: TrackingScreenName.ECJ_ENABLE_CARD,
                sub_feature: TrackingSubFeature.ECJ,
              },
            }}
          />
        </Box>
      )}
    </Box>
  );
}
