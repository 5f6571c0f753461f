import { Button } from '@/ui/controls/Button';
import { useWhen } from '@/ui/hooks/useWhen';
import { Icon } from '@/ui/icons/Icon';
import { ModalBox } from '@/ui/overlays/ModalBox';
import { CenteredFormattedMessage } from '@/ui/text/CenteredFormattedMessage';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import type { masterModalMessages } from './messages';

interface SwitchModalProps {
  /** Whether Auto Billing is on now. The dialog offers the opposite. */
  isEnabled: boolean;
  messages: typeof masterModalMessages;
  isLoading: boolean;
  isDone: boolean;
  hasFailed: boolean;
  onConfirm: () => void;
  onClose: () => void;
  onTermsNavigate: () => void;
  testID: string;
  buttonTestID: string;
}

/** Asks before Auto Billing is switched on or off, and closes by itself when that is done. */
export function SwitchModal({
  isEnabled,
  messages,
  isLoading,
  isDone,
  hasFailed,
  onConfirm,
  onClose,
  onTermsNavigate,
  testID,
  buttonTestID,
}: SwitchModalProps) {
  useWhen(isDone, onClose);

  const icon = <Icon name="ExclamationMarkCircle" size={64} color="amber" colorMode="light" />;
  if (hasFailed) {
    return (
      <ModalBox
        icon={icon}
        title={isEnabled ? messages.disablingFailed : messages.enablingFailed}
        description={isEnabled ? messages.disablingFailedDescription : messages.enablingFailedDescription}
        showHeader={false}
        buttons={<Button title={messages.disablingFailedGotIt} onPress={onClose} />}
        testID="auto-billing-error"
      />
    );
  }
  const terms = (
    <FormattedMessage
      {...messages.termsAndConditions}
      type="Caption"
      color="brightBlue"
      onPress={onTermsNavigate}
      testID="auto-billing-terms-link"
    />
  );
  return (
    <ModalBox
      icon={icon}
      title={messages.areYouSure}
      onClose={onClose}
      // The question doesn't come back while the dialog closes.
      isLoading={isLoading || isDone}
      buttons={
        <>
          <Button
            title={isEnabled ? messages.switchAutoBillingOff : messages.switchAutoBillingOn}
            onPress={onConfirm}
            disabled={isLoading}
            testID={buttonTestID}
          />
          <Button title={messages.cancel} variant="secondary" onPress={onClose} />
        </>
      }
      testID={testID}
    >
      <CenteredFormattedMessage
        {...(isEnabled ? messages.pleaseNote : messages.pleaseNoteEnabling)}
        values={{ terms }}
        type="Caption"
        color="darkGrey"
      />
    </ModalBox>
  );
}
