import { useEffect } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { mixpanelTrack } from '@/services/analytics';
import { formatCurrencyAsWholeNumber } from '@/shared/domain/money';
import {
  TrackingContext,
  TrackingEventType,
  TrackingScreenName,
  TrackingSubFeature,
} from '@/shared/domain/tracking';
import { customerCurrencySelector } from '@/state/customer/selectors';
import { Button } from '@/ui/controls/Button';
import { TouchableIcon } from '@/ui/controls/TouchableIcon';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { RaisedLimitPicture } from './RaisedLimitPicture';
import { spendLimitMessages as messages } from './spendLimitMessages';

interface SpendLimitIncreaseModalProps {
  /** In dollars, not cents. */
  newAvailableSpend: number;
  onClose: () => void;
}

const tap = {
  event_type: TrackingEventType.BUTTON_TAP,
  screen_name: TrackingScreenName.STOREFRONT,
  modal_name: TrackingContext.STOREFRONT_SPEND_LIMIT_INCREASED,
};

/** Congratulates on a higher credit limit. */
export function SpendLimitIncreaseModal({ newAvailableSpend, onClose }: SpendLimitIncreaseModalProps) {
  const currency = useSelector(customerCurrencySelector);
  const { height } = useWindowDimensions();

  useEffect(
    () =>
      mixpanelTrack(TrackingContext.STOREFRONT_SPEND_LIMIT_INCREASED, {
        event_type: TrackingEventType.MODAL_VIEW,
        sub_feature: TrackingSubFeature.OPEN_BANKING,
        screen_name: TrackingScreenName.STOREFRONT,
      }),
    [],
  );

  const close = () => {
    mixpanelTrack(TrackingContext.STOREFRONT_SPEND_LIMIT_INCREASED_CLOSE, tap);
    onClose();
  };
  const shop = () => {
    // Analytics gets the English label, whatever language the button is in.
    mixpanelTrack(TrackingContext.STOREFRONT_SPEND_LIMIT_INCREASED_CONTINUE, {
      ...tap,
      button_text: 'Shop Now',
    });
    onClose();
  };

  return (
    <ModalContainer minHeight={0.8 * height}>
      <Box alignItems="flex-end" ph="m">
        <TouchableIcon
          iconName="Close"
          size={14}
          color="slate"
          colorMode="dark"
          onPress={close}
          accessibilityLabel="Close"
          testID="spend-limit-increase-modal-close-btn"
        />
      </Box>
      <Content>
        <RaisedLimitPicture />
        <FormattedMessage {...messages.title} type="LargeTitle" center mt="m" role="heading" />
        <FormattedMessage {...messages.subtitle} type="BodyBold" center mt="s" />
        <StyledText type="LargeTitle" color="forestGreen" center mv="m">
          {formatCurrencyAsWholeNumber(currency, newAvailableSpend)}
        </StyledText>
        <FormattedMessage {...messages.body} color="darkGrey" center />
      </Content>
      <Button title={messages.shopNow} onPress={shop} mh="m" mt="m" />
    </ModalContainer>
  );
}

const ModalContainer = styled(Box).attrs({ pt: 'm', pb: 'xl' })`
  flex-shrink: 1;
  justify-content: space-between;
  border-radius: 10px;
  background-color: ${({ theme }) => theme.colors.lightGrey};
`;

const Content = styled(ScrollView).attrs({
  bounces: false,
  contentContainerStyle: { alignItems: 'center', paddingHorizontal: 24 },
})`
  flex-grow: 0;
`;
