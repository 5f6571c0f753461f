import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { retailerIsEnergyProviderSelector } from '@/state/retailer/selectors';
import { retailerBestOfferSelector, retailerSelector } from '@/state/spend/retailer/selectors';
import { Box } from '@/ui/layout/Box';
import { handleLayout } from '@/ui/layout/handleLayout';
import { CenteredFormattedMessage } from '@/ui/text/CenteredFormattedMessage';
import { Notice } from '../offers/Notice';
import { Offer } from '../offers/Offer';
import { VoucherCodeSection } from '../offers/VoucherCodeSection';
import { noteMessages as messages } from './messages';
import { VarboCardSection } from './VarboCardSection';

interface ReadyToShopProps {
  isVarboAnywhere: boolean;
  /** The card is enabled. */
  unlockActive: boolean;
}

/** The last step: the card, and what the shop has to say. */
export function ReadyToShop({ isVarboAnywhere, unlockActive }: ReadyToShopProps) {
  const isFocused = useIsFocused();
  const [cardHeight, setCardHeight] = useState(0);
  const notices = useSelector(retailerSelector)?.notices;
  const bestOffer = useSelector(retailerBestOfferSelector);
  const isEnergyProvider = useSelector(retailerIsEnergyProviderSelector);

  return (
    <>
      <Box centered ph="l" pt="m">
        {isFocused ? (
          <Box width="100%" onLayout={handleLayout(setCardHeight)}>
            <VarboCardSection isVarboAnywhere={isVarboAnywhere} unlockActive={unlockActive} />
          </Box>
        ) : (
          // Keeps the card's place, so that what stands below doesn't jump.
          <Box height={cardHeight} />
        )}
        {bestOffer && !isVarboAnywhere && (
          <Box width="100%" mb="l" ph="m">
            <Offer {...bestOffer} />
          </Box>
        )}
        {notices?.notice && <Notice notices={notices} />}
        {isEnergyProvider && (
          <CenteredFormattedMessage
            {...messages.energyAdvisoryNote}
            type="Caption"
            color="red"
            colorMode="light"
            mh="l"
          />
        )}
      </Box>
      {unlockActive && <VoucherCodeSection />}
    </>
  );
}
