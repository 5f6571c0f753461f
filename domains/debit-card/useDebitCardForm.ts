import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';
import { useDispatch, useSelector } from 'react-redux';
import { type AddressFormValues, hasAddress, noAddress } from '@/domains/address/addressForm';
import { TrackingDomain, TrackingSubFeature } from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRequestSelector, useRequestState } from '@/shared/store/useRequestState';
import { useCountry } from '@/state/app/useCountry';
import {
  clearAddCardError,
  leaveCardForm,
  saveDebitCard,
  setDebitCardSuccessfullyAdded,
} from '@/state/card/actions';
import { cardAddedTimestampSelector } from '@/state/card/selectors';
import { CARD_FIELDS } from '@/state/card/types';
import { fetchCustomerDetails } from '@/state/customer/actions';
import { customerDetailsSelector } from '@/state/customer/selectors';
import { clearAddressData } from '@/state/signUp/actions';
import type { BrowserInfo } from '@/state/spend/payNow/types';
import { useWhen } from '@/ui/hooks/useWhen';
import { resetVGSCollector, useResetVGSCollector } from '@/ui/vault/useResetVGSCollector';

/** The form of a debit card: its address, and which fields were refused. The card's data goes straight to the vault. */
export function useDebitCardForm(browserInfo?: BrowserInfo) {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const { alphaCode } = useCountry();
  const form = useForm<AddressFormValues>({ defaultValues: noAddress });
  const [isSubmitted, setSubmitted] = useState(false);
  const { additionalData } = useRequestState(saveDebitCard.loadingKey);
  const addedAt = useSelector(cardAddedTimestampSelector);
  const hasDetails = useSelector(customerDetailsSelector) !== undefined;
  const isDetailsMissing = useRequestSelector(fetchCustomerDetails.loadingKey)?.status === 'ERROR';
  const [isAddressKnown, setAddressKnown] = useState(false);
  const refused = Object.keys(additionalData?.errors ?? {});
  useResetVGSCollector(CARD_FIELDS);

  // Each visit starts without the outcome of the last one, and without an address that was chosen in another form.
  useEffect(() => {
    const startOver = () => {
      dispatch(clearAddressData());
      dispatch(clearAddCardError({ addCardError: 0 }));
      dispatch(setDebitCardSuccessfullyAdded(false));
      dispatch(leaveCardForm());
    };
    startOver();
    return startOver;
  }, [dispatch]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a card that has been linked is cleared from the fields.
  useEffect(() => {
    resetVGSCollector(CARD_FIELDS);
    setSubmitted(false);
  }, [addedAt]);

  // The card's billing address is the registered one, unless the customer chooses another. So their details are needed.
  useWhen(!hasDetails, () => dispatch(fetchCustomerDetails.start()));
  useWhen(hasDetails || isDetailsMissing, () => setAddressKnown(true));

  const submit = () => {
    if (!browserInfo) return;
    const values = form.getValues();
    setSubmitted(true);
    dispatch(
      saveDebitCard.start({
        additionalInfo: { browserInfo },
        differentAddress: hasAddress(values),
        billingAddress: {
          addressLine1: values.buildingNumber,
          addressLine2: values.street,
          city: values.city,
          postalCode: values.postcode,
          state: values.state,
          countryCode: alphaCode,
        },
      }),
    );
  };

  return {
    form,
    submit,
    /** Never becomes false again: if the address were hidden, the one that the customer has chosen would be lost. */
    isAddressKnown,
    /** The props of a field: its name, and whether it was refused or accepted. */
    fieldOf: (name: (typeof CARD_FIELDS)[number]) => ({
      name,
      required: true,
      hasError: refused.includes(name),
      isValid: isSubmitted && !refused.includes(name),
    }),
    editAddress: () =>
      navigate(RouteNames.ADDRESS, {
        domain: TrackingDomain.SPEND,
        sub_feature: TrackingSubFeature.ADD_DEBIT_CARD,
      }),
  };
}
