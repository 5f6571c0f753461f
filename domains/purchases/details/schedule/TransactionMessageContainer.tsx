import type { ComponentProps } from 'react';
import { InfoBox, InfoBoxType } from '@/ui/feedback/InfoBox';

/** The kinds of messages about a purchase. Each kind has its own colours. */
export const TransactionMessageType = { REFUND: 'refund', PAYMENT: 'payment', OVERDUE: 'overdue' } as const;
export type TransactionMessageType = (typeof TransactionMessageType)[keyof typeof TransactionMessageType];

const LOOKS: Record<TransactionMessageType, InfoBoxType> = {
  refund: InfoBoxType.INFO,
  payment: InfoBoxType.SUCCESS,
  overdue: InfoBoxType.ERROR,
};

interface TransactionMessageContainerProps extends Omit<ComponentProps<typeof InfoBox>, 'type'> {
  type?: TransactionMessageType;
}

export const TransactionMessageContainer = ({
  type = TransactionMessageType.PAYMENT,
  ...box
}: TransactionMessageContainerProps) => <InfoBox type={LOOKS[type]} {...box} />;
