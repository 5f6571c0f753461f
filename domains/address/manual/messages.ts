import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  addressLine1: { id: 'onboarding.address.manual.addressLine1', defaultMessage: 'Address Line 1' },
  addressLine2: { id: 'onboarding.address.manual.addressLine2', defaultMessage: 'Address Line 2 (optional)' },
  cityTown: { id: 'onboarding.address.manual.cityTown', defaultMessage: 'City / Town' },
  state: { id: 'onboarding.address.manual.state', defaultMessage: 'State' },
  statePlaceholder: { id: 'onboarding.address.manual.statePlaceholder', defaultMessage: 'Select...' },
  postcode: { id: 'onboarding.address.manual.postcode', defaultMessage: 'Postcode' },
  confirmAddress: { id: 'onboarding.address.manual.confirmAddress', defaultMessage: 'Confirm address' },
  fieldIsEmpty: { id: 'onboarding.address.fieldIsEmpty', defaultMessage: "Oops, this can't be left empty!" },
  postCodeUSLength: {
    id: 'onboarding.address.postCodeUSLength',
    defaultMessage: 'Zip code must be 5 characters',
  },
  didYouMean: { id: 'onboarding.address.addressSuggestionModal.title', defaultMessage: 'Did you mean?' },
  confirm: { id: 'onboarding.address.addressSuggestionModal.confirm', defaultMessage: 'Confirm' },
  ignore: { id: 'onboarding.address.addressSuggestionModal.ignore', defaultMessage: 'Ignore' },
  select: {
    id: 'onboarding.address.addressSuggestionModal.components.select',
    defaultMessage: 'Select',
  },
});
