import { useState } from 'react';
import { useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import { TrackingContext, TrackingEventType, TrackingScreenName } from '@/shared/domain/tracking';
import { commonPurchaseTrackingPropertiesSelector } from '@/state/spend/tracking/selectors';
import { Box } from '@/ui/layout/Box';
import { VarboCard } from '../face/VarboCard';
import { DetailsPanel } from './DetailsPanel';
import { useCardDetails } from './useCardDetails';

interface ExpandableVarboCardProps {
  /** The whole card may be revealed. */
  showFullDetails: boolean;
}

/** The card for a purchase. Its details slide out from under it. */
export function ExpandableVarboCard({ showFullDetails }: ExpandableVarboCardProps) {
  const purchase = useSelector(commonPurchaseTrackingPropertiesSelector);
  const [isOpen, setOpen] = useState(false);
  const { cardDetails, fullCardDetailsAvailable, isCardLoading, cardFetchError, fetchFullCardDetails } =
    useCardDetails(showFullDetails);

  const tapHandle = () => {
    mixpanelTrack(TrackingContext.ECJ_REVIEW_PREFERENCES_CARD_ENABLED_TAP_CARD_HANDLE, {
      event_type: TrackingEventType.BUTTON_TAP,
      screen_name: TrackingScreenName.REVIEW_ENABLED_CARD,
      new_state: isOpen ? 'collapsed' : 'expanded',
      ...purchase,
    });
    if (isCardLoading || cardFetchError) return;
    if (fullCardDetailsAvailable) setOpen(!isOpen);
    else fetchFullCardDetails();
  };

  return (
    <Box centered>
      <Box centered zIndex={1} testID="expandable-varbo-card-container">
        <VarboCard
          cardDetails={cardDetails}
          loading={showFullDetails && isCardLoading}
          error={cardFetchError}
          showCopyIcons={showFullDetails && fullCardDetailsAvailable && !isOpen}
          onRefresh={fetchFullCardDetails}
          onECJ
          testID="ecj-varbo-card"
        />
      </Box>
      {showFullDetails && <DetailsPanel cardDetails={cardDetails} isOpen={isOpen} onTapHandle={tapHandle} />}
    </Box>
  );
}
