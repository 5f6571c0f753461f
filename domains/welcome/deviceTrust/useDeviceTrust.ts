import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { RouteNames } from '@/shared/navigation/routeNames';
import { useLoading, useRequestState } from '@/shared/store/useRequestState';
import type { OTPReport } from '@/shared/ui/forms/OTPInput';
import { completeAuthDetails, deviceTokenRequest, sendDeviceOtpRequest } from '@/state/auth/actions';
import { authContactInfoSelector, authDeviceGuidSelector } from '@/state/auth/selectors';
import type { RegistrationCode } from '@/state/auth/types';

interface DeviceTrustParams {
  email: string;
  registrationStageId?: RegistrationCode;
}

export function useDeviceTrust() {
  const dispatch = useDispatch();
  const { params } = useRoute<RouteProp<Record<typeof RouteNames.VERIFY_DEVICE_OTP, DeviceTrustParams>>>();
  const deviceGuid = useSelector(authDeviceGuidSelector) ?? '';
  const contact = useSelector(authContactInfoSelector);
  const { error } = useRequestState(deviceTokenRequest.loadingKey);
  // The code is used up while the session is completed.
  const isVerifying = useLoading(deviceTokenRequest.loadingKey, completeAuthDetails.loadingKey);
  const [entry, setEntry] = useState<OTPReport>();

  return {
    /** As much of the phone number as others may read. */
    contactNumber: contact ? `${contact.countryCode}*****${contact.lastFour}` : '',
    setEntry,
    isVerifying,
    isRefused: error,
    canVerify: Boolean(entry?.isValid) && !isVerifying,
    verify: () => {
      if (!entry?.isValid) return;
      dispatch(deviceTokenRequest.start({ ...params, otp: entry.code, deviceGuid }));
    },
    resend: () => dispatch(sendDeviceOtpRequest.start({ deviceGuid })),
  };
}
