import { useIntl } from 'react-intl';
import { useSelector } from 'react-redux';
import { ExpandableVarboCard } from '@/domains/card/expandable/ExpandableVarboCard';
import { CARD_WIDTH } from '@/domains/card/face/cardSize';
import { useScaleToFit } from '@/domains/card/ShrinkToFit';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { isChannelInStoreSelector } from '@/state/spend/unlock/selectors';
import { useAnnouncement } from '@/ui/hooks/useAnnouncement';
import { Box } from '@/ui/layout/Box';
import { CircleRetailer } from '@/ui/retailer/CircleRetailer';
import { RetailerIcon } from '@/ui/retailer/RetailerIcon';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { screenMessages as messages } from './messages';

const LOGO_SIZE = 56;

/** Shows the shop, and the card with which the customer will pay there. */
export function EnableCardHeader({ unlockActive }: { unlockActive: boolean }) {
  const { retailerLogo, isVarboAnywhere } = useRouteParams<'ECJEnableCard'>();
  const isInStore = useSelector(isChannelInStoreSelector);
  const { formatMessage } = useIntl();
  useAnnouncement(unlockActive ? formatMessage(messages.readyToPay) : undefined);
  const width = CARD_WIDTH * useScaleToFit(CARD_WIDTH);

  const findTitle = () => {
    if (unlockActive) return messages.readyToPay;
    if (isInStore) return messages.toYourStoreInstore;
    return isVarboAnywhere ? messages.toYourStoreOnlineAnywhere : messages.toYourStoreOnline;
  };

  return (
    <Box centered gap={16} pb="l">
      <Box width={width} gap={8} testID="enable-card-screen-header-section">
        <Box horizontal centered gap={16}>
          {retailerLogo ? (
            <CircleRetailer logo={retailerLogo} location="enable-card-screen" size={LOGO_SIZE} />
          ) : (
            <RetailerIcon varboAnywhere size={LOGO_SIZE} />
          )}
          <Box expanded>
            <FormattedMessage
              {...findTitle()}
              type="Title2"
              role="heading"
              aria-live="polite"
              testID="enable-card-screen-title"
            />
          </Box>
        </Box>
        <FormattedMessage
          {...(unlockActive ? messages.tapToCopy : messages.comeBack)}
          testID="enable-card-screen-sub-title"
        />
      </Box>
      <Box centered testID="enable-card-screen-card-container">
        <ExpandableVarboCard showFullDetails={unlockActive} />
      </Box>
    </Box>
  );
}
