import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { mixpanelTrack } from '@/services/analytics';
import { TrackingContext, TrackingEventType } from '@/shared/domain/tracking';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { Box } from '@/ui/layout/Box';
import { PictureRoom } from '@/ui/layout/PictureRoom';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { useModal } from '@/ui/overlays/ModalProvider';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { BankAccessDisclaimerModal } from './BankAccessDisclaimerModal';
import { LinkPicture } from './LinkPicture';
import { startMessages as messages } from './messages';
import { PlaidButton } from './PlaidButton';
import { useLinkToken } from './useLinkToken';

/** Explains why the customer should link a bank account, and has the button that starts it. */
export function PlaidStartScreen() {
  const { formatMessage } = useIntl();
  const { showModal, hideModal } = useModal();
  const { token, isLoading } = useLinkToken();

  useEffect(() => {
    mixpanelTrack(TrackingContext.OPEN_BANKING_INTRODUCTION);
  }, []);

  const showDisclaimer = () => {
    mixpanelTrack(TrackingContext.OPEN_BANKING_INTRODUCTION_MORE_INFO, {
      event_type: TrackingEventType.BUTTON_TAP,
      button_text: formatMessage(messages.authorizeAccount),
      screen_name: TrackingContext.OPEN_BANKING_INTRODUCTION,
    });
    showModal(<BankAccessDisclaimerModal onClose={hideModal} />, {
      useDefaultContainer: false,
      key: 'bank-access-disclaimer',
    });
  };

  if (isLoading) return <LoadingIndicator fullscreen colorMode="light" />;
  return (
    <ScreenBox colorMode="light" expanded insetBottomEnabled>
      <ScrollableBox bounces={false} flexGrow={1} ph="l" pv="m">
        <Box flexGrow={1} justifyContent="center">
          <PictureRoom aspectRatio={343 / 150}>
            <LinkPicture />
          </PictureRoom>
          <FormattedMessage
            {...messages.title}
            type="Title3"
            center
            mb="m"
            role="heading"
            testID="plaid-start-title"
          />
          <FormattedMessage {...messages.body} color="darkGrey" center />
        </Box>
      </ScrollableBox>
      <Box ph="m" pt="s" pb="m" gap={8}>
        <FormattedMessage
          {...messages.authorizeAccount}
          type="Caption"
          color="brightBlue"
          center
          pv="m"
          onPress={showDisclaimer}
          testID="plaid-start-disclaimer"
        />
        <PlaidButton token={token} title={messages.linkToYourBank} />
      </Box>
    </ScreenBox>
  );
}
