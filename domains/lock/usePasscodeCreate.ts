import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';
import { useEffect, useState } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { useDispatch } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import { PASSCODE_PROPERTIES } from '@/session/passcode/trackingProperties';
import { toast } from '@/shared/device/toast';
import { TrackingContext, TrackingEventType, TrackingScreenName } from '@/shared/domain/tracking';
import { navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRequestState } from '@/shared/store/useRequestState';
import { savePasscode, savePasscodeRequest } from '@/state/auth/actions';
import { useAnnouncement } from '@/ui/hooks/useAnnouncement';
import { useScreenBackButton } from '@/ui/hooks/useScreenBackButton';
import { messages } from './messages';
import { PASSCODE_LENGTH } from './passcodeLength';
import { useNextFrame } from './useNextFrame';
import { useRoom } from './useRoom';

export function usePasscodeCreate() {
  const { goBack } = useNavigation();
  const isInFront = useIsFocused();
  const route = useRoute();
  const dispatch = useDispatch();
  const { formatMessage } = useIntl();
  const room = useRoom();
  const saving = useRequestState(savePasscodeRequest.loadingKey);
  /** All digits that have been typed: first the passcode, then its repetition. */
  const [digits, setDigits] = useState('');
  const [error, setError] = useState<MessageDescriptor>();
  const passcode = digits.slice(0, PASSCODE_LENGTH);
  const confirmation = digits.slice(PASSCODE_LENGTH);
  const isConfirming = passcode.length === PASSCODE_LENGTH;
  const isComplete = confirmation.length === PASSCODE_LENGTH;

  const startAgain = () => {
    setDigits('');
    mixpanelTrack(TrackingContext.CONFIRM_PASSCODE_BACK, {
      ...PASSCODE_PROPERTIES,
      event_type: TrackingEventType.BUTTON_TAP,
      screen_name: TrackingScreenName.CONFIRM_PASSCODE,
    });
  };
  const refuse = (reason: MessageDescriptor) => {
    impactAsync(ImpactFeedbackStyle.Light);
    if (room.forToast) toast.error(formatMessage(reason));
    else setError(reason);
    startAgain();
  };

  useAnnouncement(isConfirming ? formatMessage(messages.confirm) : undefined);
  useEffect(() => {
    if (!isConfirming) return;
    mixpanelTrack(TrackingScreenName.CONFIRM_PASSCODE, {
      ...PASSCODE_PROPERTIES,
      event_type: TrackingEventType.SCREEN_VIEW,
    });
  }, [isConfirming]);

  useNextFrame(isComplete, () => {
    if (confirmation === passcode) dispatch(savePasscode(passcode));
    else refuse(messages.mismatchError);
  });
  useNextFrame(saving.error, () => refuse(messages.saveError));
  // Closes this screen first, so that going back from the success screen leads to the same place as its "Done".
  useNextFrame(saving.success && isInFront, () => {
    goBack();
    navigate(RouteNames.PASSCODE_SUCCESS, { fromLogin: route.name === RouteNames.PASSCODE_CREATE_MODAL });
  });

  useScreenBackButton(() => {
    if (isConfirming) startAgain();
    else goBack();
    return true;
  });

  return {
    isConfirming,
    isComplete,
    passcodeLength: passcode.length,
    confirmationLength: confirmation.length,
    canRemove: digits.length % PASSCODE_LENGTH > 0,
    /** Shown on the page itself if the screen has no room for a toast. */
    error,
    enterDigit: (digit: number) => {
      toast.hide();
      setDigits((entered) => (entered.length < 2 * PASSCODE_LENGTH ? entered + digit : entered));
    },
    removeDigit: () => setDigits((entered) => entered.slice(0, -1)),
  };
}
