import { useIntl } from 'react-intl';
import { copyText } from '@/shared/device/copyText';
import type { PurchaseId } from '@/state/spend/purchaseDetails/types';
import { detailsMessages as messages } from './messages';

/** Gives a function that copies the number that support asks for, even if the page shows the card issuer's number. */
export function useCopyOrderNumber(transactionId: PurchaseId) {
  const { formatMessage } = useIntl();
  return () => copyText(transactionId, formatMessage(messages.orderNumberCopied));
}
