import { useDispatch, useSelector } from 'react-redux';
import { customerDetailsSelector } from '@/state/customer/selectors';
import { editValidatePhone, editVerifyOtp } from '@/state/settings/actions';
import { validatePhone, verifyOtp } from '@/state/signUp/actions';
import { signUpCustomerIdSelector } from '@/state/signUp/selectors';
import { digitsOf } from './numberSchema';

export interface Phone {
  mobileNumber: string;
  countryCallingCode: string;
}

/** Sends a code to a phone number and checks it, for somebody who signs up or a customer who changes their number. */
export function usePhoneChecks(isEditMode: boolean) {
  const dispatch = useDispatch();
  const customerId = useSelector(signUpCustomerIdSelector);
  const { emailId: email = '' } = useSelector(customerDetailsSelector) ?? {};

  if (isEditMode) {
    return {
      sendingKey: editValidatePhone.loadingKey,
      checkingKey: editVerifyOtp.loadingKey,
      sendCode: ({ mobileNumber }: Phone, isResend: boolean) => {
        const contactNumber = digitsOf(mobileNumber);
        dispatch(editValidatePhone.start({ contactNumber, email, silent: true, isResend }));
      },
      checkCode: ({ mobileNumber }: Phone, otp: string) => {
        const contactNumber = digitsOf(mobileNumber);
        dispatch(editVerifyOtp.start({ contactNumber, email, otp, silent: true }));
      },
    };
  }
  return {
    sendingKey: validatePhone.loadingKey,
    checkingKey: verifyOtp.loadingKey,
    sendCode: ({ mobileNumber, countryCallingCode: countryCode }: Phone, isResend: boolean) => {
      const customerContact = digitsOf(mobileNumber);
      dispatch(validatePhone.start({ customerId, customerContact, countryCode, isResend, silent: true }));
    },
    checkCode: (_phone: Phone, otp: string) => {
      dispatch(verifyOtp.start({ customerId, otp, silent: true }));
    },
  };
}
