import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { useDispatch, useSelector } from 'react-redux';
import { useLoading } from '@/shared/store/useRequestState';
import { customerNameSelector } from '@/state/customer/selectors';
import { updatePersonalDetails } from '@/state/settings/actions';
import { SHORT_FORM_SCHEMA } from './shortFormSchema';

/** Saves the name once the device's biometric check is passed. If saving fails, another try needs no new check. */
export function useEditPreferredName() {
  const dispatch = useDispatch();
  const { defaultSignature } = useSelector(customerNameSelector);
  const isSaving = useLoading(updatePersonalDetails.loadingKey);
  const [isVerified, setVerified] = useState(false);
  const [pendingName, setPendingName] = useState<string>();
  const { control, handleSubmit, formState } = useForm({
    resolver: zodResolver(SHORT_FORM_SCHEMA),
    defaultValues: { preferredName: defaultSignature },
  });

  const save = (preferredName: string) => dispatch(updatePersonalDetails.start({ preferredName }));
  const submit = handleSubmit(({ preferredName }) => {
    if (isSaving) return;
    if (isVerified) save(preferredName);
    else setPendingName(preferredName);
  });

  const check = pendingName && {
    onSuccess: () => {
      setVerified(true);
      setPendingName(undefined);
      save(pendingName);
    },
    onCancel: () => setPendingName(undefined),
  };

  return {
    control,
    error: formState.errors.preferredName,
    isSaving,
    isVerified,
    submit,
    /** Handles the outcome of the device's check. Missing while the check isn't on the screen. */
    check,
  };
}
