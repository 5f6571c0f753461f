import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { PerformanceMeasureView } from '@/platform/performanceProfiler';
import { mixpanelTrack } from '@/services/analytics';
import { ENTER_PASSCODE_PROPERTIES, PASSCODE_PROPERTIES } from '@/session/passcode/trackingProperties';
import { TrackingContext, TrackingEventType, TrackingScreenName } from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';
import { authLockSelector } from '@/state/auth/selectors';
import { Lock } from '@/state/auth/types';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { useModal } from '@/ui/overlays/ModalProvider';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { FullWidthContainer } from './FullWidthContainer';
import { messages } from './messages';
import { NextTry } from './NextTry';
import { NumberPad } from './NumberPad';
import { PasscodeError } from './PasscodeError';
import { PasscodeForgottenModal } from './PasscodeForgottenModal';
import { PasscodeHeader } from './PasscodeHeader';
import { PASSCODE_LENGTH } from './passcodeLength';
import { SecureInput } from './SecureInput';
import { useBiometricUnlock } from './useBiometricUnlock';
import { usePasscodeCheck } from './usePasscodeCheck';
import { useRoom } from './useRoom';

/** The lock screen, which returning customers open with a passcode or the device's biometrics. */
export function PasscodeEnterScreen() {
  const { showModal, hideModal } = useModal();
  const { spacious } = useRoom();
  const lock = useSelector(authLockSelector);
  const { isUnlocked, unlock, retry, signInAgain } = useBiometricUnlock();
  const { enteredLength, isComplete, misses, error, enterDigit, removeDigit } = usePasscodeCheck();

  useEffect(() => {
    mixpanelTrack(TrackingScreenName.ENTER_PASSCODE, {
      ...PASSCODE_PROPERTIES,
      event_type: TrackingEventType.SCREEN_VIEW,
    });
  }, []);

  const offerToLogOut = () => {
    mixpanelTrack(TrackingContext.ENTER_PASSCODE_FORGOT_PASSCODE, {
      ...ENTER_PASSCODE_PROPERTIES,
      event_type: TrackingEventType.BUTTON_TAP,
    });
    showModal(<PasscodeForgottenModal onClose={hideModal} />, {
      useDefaultContainer: false,
      dismissable: false,
    });
    mixpanelTrack(TrackingContext.ENTER_PASSCODE_FORGOT_PASSCODE_MODAL, {
      ...ENTER_PASSCODE_PROPERTIES,
      event_type: TrackingEventType.MODAL_VIEW,
    });
  };

  return (
    <PerformanceMeasureView screenName={RouteNames.PASSCODE_ENTER}>
      <Box colorMode="light" pt={spacious ? 'xxxl' : 'm'}>
        <PasscodeHeader />
      </Box>
      <ScreenBox colorMode="light" expanded pt={spacious ? 'xxl' : 'm'} insetBottomEnabled>
        {lock === Lock.PASSCODE ? (
          <>
            <FullWidthContainer ph="m">
              <FormattedMessage
                {...messages.enter}
                type="BodyBold"
                mb="l"
                maxFontSizeMultiplier={1.5}
                role="heading"
                testID="passcode-title"
              />
              <AnimatedBox key={misses} alignSelf="stretch" style={misses > 0 && SHAKE}>
                <SecureInput
                  length={PASSCODE_LENGTH}
                  inputLength={enteredLength}
                  biometricsSucceeded={isUnlocked}
                />
              </AnimatedBox>
              <PasscodeError message={error} isShown={error !== undefined} mb="l" />
            </FullWidthContainer>
            <ScrollableBox bounces={false} showsVerticalScrollIndicator={false}>
              <NumberPad
                disabled={isComplete}
                showBackspace={enteredLength > 0}
                onBackspacePress={removeDigit}
                onBiometricsPress={unlock}
                onNumberPress={enterDigit}
                testID="passcode-number-pad"
              />
              <Box centered mv="m">
                <FormattedMessage
                  {...messages.forgot}
                  color="forestGreen"
                  maxFontSizeMultiplier={1.5}
                  onPress={offerToLogOut}
                  testID="forgotten-passcode"
                />
              </Box>
            </ScrollableBox>
          </>
        ) : (
          error !== undefined && <NextTry reason={error} onRetry={retry} onSignIn={signInAgain} />
        )}
      </ScreenBox>
    </PerformanceMeasureView>
  );
}

const SHAKE = {
  animationName: {
    '20%': { transform: [{ translateX: -12 }] },
    '40%': { transform: [{ translateX: 10 }] },
    '60%': { transform: [{ translateX: -6 }] },
    '80%': { transform: [{ translateX: 3 }] },
  },
  animationDuration: 400,
} as const;
