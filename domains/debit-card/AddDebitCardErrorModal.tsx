import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { allIntercomQueuesDisabled } from '@/shared/domain/liveChat';
import { TrackingContext, TrackingScreenName } from '@/shared/domain/tracking';
import { clearAddCardError } from '@/state/card/actions';
import { addCardErrorSelector } from '@/state/card/selectors';
import { Button } from '@/ui/controls/Button';
import { TouchableIcon } from '@/ui/controls/TouchableIcon';
import { useOpenChat } from '@/ui/hooks/useOpenChat';
import { useWhen } from '@/ui/hooks/useWhen';
import { Box } from '@/ui/layout/Box';
import { type BottomSheetHandle, BottomSheetModal } from '@/ui/overlays/BottomSheetModal';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { errorMessages as messages } from './messages';

const ORIGIN = { origin: TrackingContext.ADD_CARD, screen: TrackingScreenName.ADD_CARD_ERROR };

/** Offers help to customers who have failed more than once to link their card. */
export function AddDebitCardErrorModal() {
  const dispatch = useDispatch();
  const openChat = useOpenChat();
  const sheet = useRef<BottomSheetHandle>(null);
  const isFocused = useIsFocused();
  const isDue = useSelector(addCardErrorSelector) > 1 && isFocused;

  useWhen(isDue, () => sheet.current?.present());

  const close = () => sheet.current?.dismiss();
  const askForHelp = () => {
    close();
    openChat(ORIGIN, {
      ...allIntercomQueuesDisabled,
      debit_card_support_requested: new Date().toISOString(),
    });
  };

  return (
    <BottomSheetModal
      ref={sheet}
      // Leaves the count of failures at one, so that the next failure opens this sheet again.
      onDismiss={() => dispatch(clearAddCardError({ addCardError: 1 }))}
      footer={
        <Box p="m" gap={8} testID="live-chat-container">
          <Button
            title={messages.liveChat}
            onPress={askForHelp}
            testID="add-debit-error-modal-live-chat"
            trackingContext={TrackingContext.LIVE_CHAT}
          />
          <Button
            variant="secondary"
            title={messages.tryAgain}
            onPress={close}
            testID="add-debit-error-modal-try-again-btn"
            trackingContext={TrackingContext.ADD_CARD_ERROR_TRY_AGAIN}
          />
        </Box>
      }
    >
      <Box ph="m" pt="m" testID="debit-card-error-drawer">
        <Box alignItems="flex-end" mb="m">
          <TouchableIcon
            iconName="Close"
            colorMode="light"
            size={14}
            onPress={close}
            accessibilityLabel="Close"
            testID="close-button"
          />
        </Box>
        <FormattedMessage {...messages.liveChatTitle} type="Title2" mb="m" role="heading" />
        <FormattedMessage {...messages.liveChatDescriptionOne} mb="m" />
        <FormattedMessage {...messages.liveChatDescriptionTwo} mb="s" />
      </Box>
    </BottomSheetModal>
  );
}
