import { useSelector } from 'react-redux';
import { customerDownPaymentSelector } from '@/state/customer/selectors';
import { CenteredFormattedMessage } from '@/ui/text/CenteredFormattedMessage';
import { InfoModal, type InfoModalProps } from './InfoModal';
import { infoV1Messages as messages } from './messages';

/** Explains Auto Billing where customers choose it separately for each purchase. */
export function AutoBillingInfoModalV1(modal: InfoModalProps) {
  const { firstInstalmentFraction = 0.25 } = useSelector(customerDownPaymentSelector);
  const percentage = `${Math.round(firstInstalmentFraction * 100)}%`;
  const text = { type: 'Subheadline', color: 'darkGrey' } as const;
  return (
    <InfoModal {...modal} heading={messages.howAutoBillingWorks} messages={messages}>
      <CenteredFormattedMessage
        {...messages.howAutoBillingWorksDescription}
        values={{ percentage }}
        {...text}
      />
      <CenteredFormattedMessage {...messages.canIChangeDescription} {...text} />
    </InfoModal>
  );
}
