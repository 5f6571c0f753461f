import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { mixpanelTrack } from '@/services/analytics';
import { SecureActionStore } from '@/session/secureActions';
import { Button } from '@/ui/controls/Button';
import { Icon } from '@/ui/icons/Icon';
import { ModalBox } from '@/ui/overlays/ModalBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { biometricTypeNames, messages } from './messages';
import { useBiometrics } from './useBiometrics';

interface BiometricsFailedModalProps {
  /** Called when the customer chooses the password instead. */
  onCancel: () => void;
  /** Called when another try has succeeded. */
  onSuccess: () => void;
}

export function BiometricsFailedModal({ onCancel, onSuccess }: BiometricsFailedModalProps) {
  const { formatMessage } = useIntl();
  const { type } = useBiometrics();
  const [isShown, setShown] = useState(true);

  useEffect(() => mixpanelTrack('biometrics_modal_started'), []);

  const cancel = () => {
    mixpanelTrack('biometrics_modal_cancelled');
    onCancel();
  };
  const retry = async () => {
    setShown(false);
    mixpanelTrack('biometrics_modal_verification_started');
    try {
      await SecureActionStore.authenticate();
    } catch {
      mixpanelTrack('biometrics_modal_verification_failed');
      setShown(true);
      return;
    }
    onSuccess();
    mixpanelTrack('biometrics_modal_verification_success');
  };

  // Hidden while the device shows its own prompt.
  if (!isShown) return null;
  return (
    <ModalBox
      testID="biometrics-failed-modal"
      showHeader={false}
      title={messages.title}
      icon={<Icon name="ExclamationMarkCircle" size={48} color="amber" colorMode="light" />}
      buttons={
        <>
          <Button title={messages.cancel} onPress={cancel} testID="cancel-button" />
          <Button variant="secondary" title={messages.retry} onPress={retry} testID="retry-button" />
        </>
      }
    >
      {type && (
        <FormattedMessage
          {...messages.message}
          values={{ bioType: formatMessage(biometricTypeNames[type]) }}
          color="darkGrey"
          center
          mv="m"
        />
      )}
    </ModalBox>
  );
}
