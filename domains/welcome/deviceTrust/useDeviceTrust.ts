import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { hasScreen } from '@/session/registrationStage';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { useLoading } from '@/shared/store/useRequestState';
import {
  completeAuthDetails,
  deviceTokenRequest,
  logOutRequest,
  sendDeviceOtpRequest,
} from '@/state/auth/actions';
import { authContactInfoSelector, authDeviceGuidSelector, authTokenSelector } from '@/state/auth/selectors';
import type { OTPReport } from '@/ui/forms/OTPInput';
import { useWhen } from '@/ui/hooks/useWhen';
import { useRequestIntoApp } from '../useRequestIntoApp';

export function useDeviceTrust() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const params = useRouteParams<'VerifyDeviceOtp'>();
  const deviceGuid = useSelector(authDeviceGuidSelector) ?? '';
  const contact = useSelector(authContactInfoSelector);
  const hasToken = useSelector(authTokenSelector) !== undefined;
  const { isUnderWay, success, error } = useRequestIntoApp(deviceTokenRequest.loadingKey);
  const isResending = useLoading(sendDeviceOtpRequest.loadingKey);
  const [entry, setEntry] = useState<OTPReport>();
  // The right code has been accepted and can't be used again: only the session is left to complete.
  const isTrusted = success && hasToken;

  // An answer that comes after the customer has gone away must neither sign them in nor touch the next check.
  const leave = useEffectEvent(() => {
    const goesOnToApply = isTrusted && hasScreen(params.registrationStageId);
    if ((isUnderWay || isTrusted || isResending) && !goesOnToApply) dispatch(logOutRequest());
  });
  useEffect(() => navigation.addListener('blur', () => leave()), [navigation]);

  // A sign-out clears `deviceGuid`. The check is over then, and the customer goes back to the password.
  const [isChecking] = useState(deviceGuid !== '');
  useWhen(isChecking && !deviceGuid, () => navigation.isFocused() && navigation.goBack());

  return {
    /** As much of the phone number as others may read. */
    contactNumber: contact ? `${contact.countryCode}*****${contact.lastFour}` : '',
    setEntry,
    isVerifying: isUnderWay,
    isTrusted,
    isRefused: error,
    canVerify: (isTrusted || Boolean(entry?.isValid)) && !isUnderWay && !isResending,
    verify: () => {
      if (isTrusted) dispatch(completeAuthDetails.start());
      else if (entry?.isValid) dispatch(deviceTokenRequest.start({ ...params, otp: entry.code, deviceGuid }));
    },
    resend: () => dispatch(sendDeviceOtpRequest.start({ deviceGuid })),
  };
}
