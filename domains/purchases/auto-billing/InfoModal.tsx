import type { ReactNode } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { Button } from '@/ui/controls/Button';
import { Box } from '@/ui/layout/Box';
import { ModalBox } from '@/ui/overlays/ModalBox';
import { CenteredFormattedMessage } from '@/ui/text/CenteredFormattedMessage';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import type { infoMessages } from './messages';

export interface InfoModalProps {
  onClose: () => void;
  onTermsNavigate: () => void;
}

interface FrameProps extends InfoModalProps {
  heading: MessageDescriptor;
  messages: Pick<typeof infoMessages, 'gotIt' | 'authorizeAutoBilling' | 'termsAndConditions'>;
  /** The explanation. It stands between the heading and the terms that the customer agrees to. */
  children: ReactNode;
}

/** Explains Auto Billing. */
export function InfoModal({ heading, messages, onClose, onTermsNavigate, children }: FrameProps) {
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
      onClose={onClose}
      buttons={<Button title={messages.gotIt} onPress={onClose} testID="toggle-button" />}
      testID="auto-billing-info-modal"
    >
      <Box gap={16}>
        <CenteredFormattedMessage {...heading} type="BodyBold" role="heading" />
        {children}
        <CenteredFormattedMessage
          {...messages.authorizeAutoBilling}
          values={{ terms }}
          type="Caption"
          color="darkGrey"
        />
      </Box>
    </ModalBox>
  );
}
