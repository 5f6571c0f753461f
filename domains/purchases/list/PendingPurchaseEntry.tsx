import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { mixpanelTrack } from '@/services/analytics';
import { readNumber } from '@/shared/domain/text';
import { TrackingContext, TrackingEventType, TrackingScreenName } from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';
import type { PendingPurchaseChallenge } from '@/state/spend/approvals/types';
import { common3DSTrackingPropertiesSelector } from '@/state/spend/tracking/selectors';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { FormattedCurrency } from '@/ui/text/FormattedCurrency';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import {
  AmountContainer,
  HeaderContainer,
  Row,
  Separator,
  VarboAnywhereLogoContainer,
} from '../entry/entryBoxes';
import { type EntryPlace, PaymentEntryContainer } from '../entry/PaymentEntryContainer';
import { approvalMessages as messages } from './messages';

interface PendingPurchaseEntryProps extends EntryPlace {
  pendingPurchase: PendingPurchaseChallenge;
}

/** A card purchase that waits for the customer's approval. */
export const PendingPurchaseEntry = memo(function PendingPurchaseEntry({
  pendingPurchase,
  ...place
}: PendingPurchaseEntryProps) {
  const navigation = useNavigation();
  const trackingProperties = useSelector(common3DSTrackingPropertiesSelector);
  const { secure3DActionId, merchantName, transactionCurrency } = pendingPurchase;
  const transactionAmount = readNumber(pendingPurchase.transactionAmount);
  const approve = () => {
    mixpanelTrack(TrackingContext.PURCHASE_SCREEN_3DS_CHALLENGE_APPROVE, {
      event_type: TrackingEventType.BUTTON_TAP,
      screen_name: TrackingScreenName.PURCHASE_ALL,
      retailer: merchantName,
      ...trackingProperties,
    });
    navigation.navigate(RouteNames.VARBO_EXPRESS_PURCHASE_APPROVAL, {
      secure3DActionId,
      merchantName,
      transactionAmount,
      transactionCurrency,
    });
  };
  return (
    <PaymentEntryContainer {...place} onPress={approve} testID="pending-transactions-container">
      <Box horizontal centered>
        <Box mr="m" p="xs">
          <VarboAnywhereLogoContainer testID="anywhere-logo-container">
            <Icon
              name="VarboLogoV"
              size={20}
              color="green"
              colorMode="dark"
              testID="retailer-anywhere-logo"
            />
          </VarboAnywhereLogoContainer>
        </Box>
        <Box expanded>
          <Row mb="s">
            <HeaderContainer>
              <StyledText numberOfLines={1} testID="retailer-display-name">
                {merchantName}
              </StyledText>
            </HeaderContainer>
            <AmountContainer>
              <FormattedCurrency
                amount={transactionAmount}
                currency={transactionCurrency}
                type="Body"
                color="darkGrey"
              />
            </AmountContainer>
          </Row>
          <Row alignItems="center">
            <FormattedMessage {...messages.pending} type="Caption" color="red" colorMode="light" />
            <ConfirmContainer>
              <FormattedMessage {...messages.confirm} type="CaptionBold" color="forestGreen" />
            </ConfirmContainer>
          </Row>
        </Box>
      </Box>
      <Separator />
    </PaymentEntryContainer>
  );
});

const ConfirmContainer = styled(Box)`
  padding: 3px 8px;
  border-radius: 100px;
  background-color: ${({ theme }) => theme.colors.green.dark};
`;
