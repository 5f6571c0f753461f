import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useRequestState } from '@/shared/store/useRequestState';
import type { OTPReport } from '@/ui/forms/OTPInput';
import { type Phone, usePhoneChecks } from './usePhoneChecks';

export const CODE_LENGTH = 6;

/** Checks the code that was sent to the phone: the first complete one at once, later ones on `submit`. */
export function useCodeCheck(phone: Phone, isEditMode: boolean) {
  const navigation = useNavigation();
  const { sendingKey, checkingKey, sendCode, checkCode } = usePhoneChecks(isEditMode);
  const sending = useRequestState(sendingKey);
  const checking = useRequestState(checkingKey);
  const boxes = useRef<{ reset: () => void }>(null);
  const isCheckedOnce = useRef(false);
  const [entry, setEntry] = useState<OTPReport>();
  const isBusy = sending.loading || checking.loading;

  const check = (code: string) => {
    isCheckedOnce.current = true;
    checking.reset();
    checkCode(phone, code);
  };

  return {
    boxes,
    isBusy,
    isRefused: checking.additionalData?.isWrongOTP === true || Object.keys(entry?.errors ?? {}).length > 0,
    canSubmit: Boolean(entry?.isValid) && !isBusy,
    onChange: (report: OTPReport) => {
      setEntry(report);
      if (report.isValid && !isCheckedOnce.current) check(report.code);
    },
    submit: () => {
      // A tap while the next screen slides in would open that screen again, without what was typed there.
      if (entry?.isValid && navigation.isFocused()) check(entry.code);
    },
    resend: () => {
      boxes.current?.reset();
      checking.reset();
      sendCode(phone, true);
    },
  };
}
