import { type MessageDescriptor, useIntl } from 'react-intl';
import type { Instalment } from '@/shared/domain/customerRecords';
import { getDifferenceInDays, isPaymentSnoozed } from '@/shared/domain/instalments';
import { PaymentStatusID } from '@/shared/domain/payment';
import { CheckInactive } from '@/ui/feedback/CheckInactive';
import { Icon, type IconProps } from '@/ui/icons/Icon';
import { IconBlock } from './entryBoxes';
import { instalmentMessages as messages } from './messages';

interface Look extends Pick<IconProps, 'name' | 'color' | 'colorMode' | 'testID'> {
  label: MessageDescriptor;
}

const GREEN = { color: 'green', colorMode: 'light' } as const;
const CLOCK = { testID: 'icon-clockcircle' };

const looks = {
  missed: {
    name: 'ExclamationMarkCircle',
    color: 'red',
    colorMode: 'light',
    testID: 'icon-exclamationcircle',
    label: messages.missed,
  },
  snoozed: { name: 'Snooze', color: 'darkGrey', testID: 'icon-snooze', label: messages.snoozed },
  soon: { name: 'ClockFilledRight', ...CLOCK, label: messages.soon },
  later: { name: 'ClockRight', ...CLOCK, label: messages.later },
  paid: { name: 'CheckMarkCircle', ...GREEN, testID: 'icon-checkcircle', label: messages.paid },
  refunded: { name: 'CheckMarkCircle', ...GREEN, testID: 'refund-icon', label: messages.refunded },
  cancelled: {
    name: 'Refund2',
    color: 'blue',
    colorMode: 'light',
    testID: 'icon-circle-with-cross',
    label: messages.cancelled,
  },
} satisfies Record<string, Look>;

const SETTLED: Partial<Record<PaymentStatusID, Look>> = {
  [PaymentStatusID.PAID]: looks.paid,
  [PaymentStatusID.REFUND]: looks.refunded,
  [PaymentStatusID.CANCELLED]: looks.cancelled,
};

const SOON_DAYS = 8;

function lookOf(payment: Instalment): Look | undefined {
  if (payment.paymentStatusId !== PaymentStatusID.OPEN) return SETTLED[payment.paymentStatusId];
  if (payment.missedPayment) return looks.missed;
  if (isPaymentSnoozed(payment)) return looks.snoozed;
  return getDifferenceInDays(payment) < SOON_DAYS ? looks.soon : looks.later;
}

/** Shows whether an instalment is paid, due, missed, snoozed, refunded or cancelled. */
export function PaymentProgressIcon({ payment }: { payment: Instalment }) {
  const { formatMessage } = useIntl();
  const look = lookOf(payment);
  if (!look) return <CheckInactive testID="icon-check-inactive" />;
  const { label, ...icon } = look;
  return (
    <IconBlock>
      <Icon {...icon} size={16} accessibilityLabel={formatMessage(label)} />
    </IconBlock>
  );
}
