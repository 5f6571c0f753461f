import { useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import {
  getButtonTappedProperties,
  TrackingContext,
  TrackingEventType,
  TrackingScreenName,
} from '@/shared/domain/tracking';
import { settingsCardPushActiveWalletSelector } from '@/state/settings/selectors';
import { Button } from '@/ui/controls/Button';
import { ModalBox } from '@/ui/overlays/ModalBox';
import { useModal } from '@/ui/overlays/ModalProvider';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { walletMessages as messages } from './messages';
import { WALLET_DEFAULT_PLACE } from './walletDefaultPlace';

const { DIGITAL_WALLET_PAY_IN_4_MODAL } = TrackingScreenName;

/** Leads to an explanation of how to pay over six weeks without a fee. */
export function FreePayIn4() {
  const { showModal, hideModal } = useModal();
  const variant = useSelector(settingsCardPushActiveWalletSelector);

  const explain = () => {
    mixpanelTrack(DIGITAL_WALLET_PAY_IN_4_MODAL, {
      event_type: TrackingEventType.MODAL_VIEW,
      variant,
      ...WALLET_DEFAULT_PLACE,
    });
    showModal(
      <ModalBox
        showHeader={false}
        title={messages.modalTitle}
        description={messages.modalDescription}
        buttons={
          <Button
            title={messages.modalButton}
            onPress={hideModal}
            testID="modal-submit-button"
            tracking={getButtonTappedProperties({
              ...WALLET_DEFAULT_PLACE,
              screen_name: DIGITAL_WALLET_PAY_IN_4_MODAL,
              event_name: TrackingContext.GOT_IT,
              variant,
            })}
          />
        }
        testID="bnpl-find-out-more-modal"
      />,
      { key: DIGITAL_WALLET_PAY_IN_4_MODAL },
    );
  };

  const findOutMore = (
    <FormattedMessage
      {...messages.findOutMore}
      type="Subheadline"
      color="brightBlue"
      role="button"
      onPress={explain}
      testID="find-out-more"
      tracking={getButtonTappedProperties({
        ...WALLET_DEFAULT_PLACE,
        event_name: TrackingContext.DIGITAL_WALLET_PAY_IN_4_FIND_OUT_MORE,
      })}
    />
  );
  return (
    <FormattedMessage
      {...messages.payIn4Free}
      values={{ findOutMore }}
      type="Subheadline"
      color="darkGrey"
      mt="m"
      testID="bnpl-find-out-more"
    />
  );
}
