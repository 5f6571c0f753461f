import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { withPlainApostrophes } from '@/shared/domain/text';
import { useLoading } from '@/shared/store/useRequestState';
import { sendCustomerSignatureDetails } from '@/state/spend/agreements/actions';
import type { SignatureData } from '@/state/spend/agreements/types';
import { useIsSettled } from '@/ui/hooks/useIsSettled';

type Agreement = Pick<SignatureData, 'agreementType' | 'agreementVersion'>;

/** Has at least one letter. Spaces, hyphens, apostrophes, full stops and underscores may stand anywhere. */
const NAME = /^[-'._ ]*[A-Za-z][-'._ A-Za-z]*$/;

/** The name that the customer signs an agreement with. Without the agreement on the screen there is nothing to sign. */
export function useSignature(agreement: Agreement | undefined, customerName: string) {
  const dispatch = useDispatch();
  const [signature, setSignature] = useState(() => withPlainApostrophes(customerName));
  const isSending = useLoading(sendCustomerSignatureDetails.loadingKey);
  const isName = NAME.test(signature);
  const isSettled = useIsSettled(agreement !== undefined, true);

  const sign = () => {
    if (!agreement) return;
    const signatureData = { ...agreement, signature, purchaseUnlockId: null };
    dispatch(sendCustomerSignatureDetails.start({ signatureData }));
  };

  return {
    signature,
    onChangeText: (text: string) => setSignature(withPlainApostrophes(text)),
    isRefused: signature !== '' && !isName,
    canSign: isName && !isSending && agreement !== undefined,
    isSettled,
    isSending,
    sign,
  };
}
