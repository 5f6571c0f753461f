import { useIntl } from 'react-intl';
import { copyText } from '@/shared/device/copyText';
import type { PurchaseId } from '@/state/spend/purchaseDetails/types';
import { detailsMessages as messages } from './messages';

/** Support asks for the purchase's own number, also where the customer sees the card issuer's. */
export function useCopyOrderNumber(transactionId: PurchaseId) {
  const { formatMessage } = useIntl();
  return () => copyText(transactionId, formatMessage(messages.orderNumberCopied));
}
