import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AgreementType } from '@/shared/domain/purchase';
import { useLoading } from '@/shared/store/useRequestState';
import { customerNameSelector } from '@/state/customer/selectors';
import { sendCustomerSignatureDetails } from '@/state/spend/agreements/actions';

/** Letters, and what stands between those of a name. */
const NAME = /^[-'._ ]*[A-Za-z][-'._ A-Za-z]*$/;

/** iPhones type curly apostrophes, which the back end doesn't take. */
const straighten = (text: string) => text.replace(/[‘’]/g, "'");

/** The name that the customer signs a version of the credit agreement with. */
export function useSignature(agreementVersion: string | undefined) {
  const dispatch = useDispatch();
  const { defaultSignature } = useSelector(customerNameSelector);
  const [signature, setSignature] = useState(() => straighten(defaultSignature));
  const isSending = useLoading(sendCustomerSignatureDetails.loadingKey);
  const isName = NAME.test(signature);

  const sign = () => {
    if (!agreementVersion) return;
    const agreementType = AgreementType.UK_RCA_INSTORE_FEES;
    const signatureData = { agreementType, agreementVersion, signature, purchaseUnlockId: null };
    dispatch(sendCustomerSignatureDetails.start({ signatureData }));
  };

  return {
    signature,
    onChangeText: (text: string) => setSignature(straighten(text)),
    isRefused: signature !== '' && !isName,
    canSign: isName && !isSending && agreementVersion !== undefined,
    isSending,
    sign,
  };
}
