import { useDispatch } from 'react-redux';
import { ENTER_PASSCODE_PROPERTIES } from '@/session/passcode/trackingProperties';
import { TrackingContext } from '@/shared/domain/tracking';
import { clearPasscodeAndLogOut } from '@/state/auth/actions';
import { Button } from '@/ui/controls/Button';
import { ModalBox } from '@/ui/overlays/ModalBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { messages } from './messages';

/** Offers to log out a customer who has forgotten the passcode. After the next sign-in they can choose a new one. */
export function PasscodeForgottenModal({ onClose }: { onClose?: () => void }) {
  const dispatch = useDispatch();
  const logOut = () => {
    dispatch(clearPasscodeAndLogOut());
    onClose?.();
  };
  return (
    <ModalBox
      showHeader={false}
      containerStyle={{ borderRadius: 20 }}
      buttons={
        <>
          <Button
            title={messages.logOut}
            onPress={logOut}
            testID="passcode-forgotten-logout-btn"
            tracking={{
              eventName: TrackingContext.ENTER_PASSCODE_FORGOT_PASSCODE_MODAL_LOG_OUT,
              params: ENTER_PASSCODE_PROPERTIES,
            }}
          />
          <Button
            variant="secondary"
            title={messages.cancel}
            onPress={onClose}
            testID="passcode-forgotten-cancel-btn"
            tracking={{
              eventName: TrackingContext.ENTER_PASSCODE_FORGOT_PASSCODE_MODAL_CANCEL,
              params: ENTER_PASSCODE_PROPERTIES,
            }}
          />
        </>
      }
    >
      <FormattedMessage {...messages.askToLogOut} type="Title2" center mv="m" role="heading" />
      <FormattedMessage {...messages.resetAfterSignIn} type="Subheadline" center mb="s" />
    </ModalBox>
  );
}
