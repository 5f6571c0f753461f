import { useEffect, useEffectEvent, useRef } from 'react';
import { TrackingEventType } from '@/shared/domain/tracking';
import { Button } from '@/ui/controls/Button';
import { TouchableIcon } from '@/ui/controls/TouchableIcon';
import { trackHelp } from '@/ui/help/trackHelp';
import { Box } from '@/ui/layout/Box';
import { BottomSheetModal } from '@/ui/overlays/BottomSheetModal';
import { useBottomSheetModalBehaviour } from '@/ui/overlays/useBottomSheetModalBehaviour';
import type { LiveChatReminders } from './LiveChatReminders';
import { buttonMessages } from './messages';
import { reminders } from './reminders';

interface LiveChatRemindDrawerProps {
  reminder: LiveChatReminders;
  onLiveChatClick: () => void;
  /** Called when the drawer has closed. */
  resetDrawer: () => void;
}

/** Tells the customer what to do before the chat, and lets them go on to it all the same. */
export function LiveChatRemindDrawer({ reminder, onLiveChatClick, resetDrawer }: LiveChatRemindDrawerProps) {
  const { content: Content, actionName, action, modalName } = reminders[reminder];
  const { sheetModalRef, handleOpen, handleClose } = useBottomSheetModalBehaviour();
  const next = useRef<() => void>(undefined);

  const open = useEffectEvent(() => {
    handleOpen();
    trackHelp(`live_chat_${modalName}`, {
      event_type: TrackingEventType.SCREEN_VIEW,
      button_text: modalName,
    });
  });
  useEffect(() => open(), []);

  /** Takes the step only once the drawer has closed: until then, a phone may not show what the step opens. */
  const closeAnd = (step: () => void) => () => {
    next.current = step;
    handleClose();
  };
  const goOn = () => {
    resetDrawer();
    next.current?.();
  };

  return (
    <BottomSheetModal
      ref={sheetModalRef}
      onDismiss={goOn}
      footer={
        <Box gap={16} ph="m" pt="s" pb="m">
          <Button title={actionName} onPress={closeAnd(action)} testID="reminder-button" />
          <Button
            variant="secondary"
            title={buttonMessages.liveChat}
            onPress={closeAnd(onLiveChatClick)}
            testID="reminder-live-chat-button"
          />
        </Box>
      }
    >
      <Box ph="m" pt="m" testID="reminder-drawer">
        <Box alignItems="flex-end">
          <TouchableIcon
            iconName="Close"
            colorMode="light"
            size={14}
            onPress={handleClose}
            accessibilityLabel="Close"
            testID="reminder-drawer-close-button"
          />
        </Box>
        <Box minHeight={MIN_HEIGHT} pt="m" testID="reminder-modal-content">
          <Content />
        </Box>
      </Box>
    </BottomSheetModal>
  );
}

const MIN_HEIGHT = 280;
