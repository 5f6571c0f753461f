import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  preferredNamePlaceholder: {
    id: 'editPreferredName.preferredNamePlaceholder',
    defaultMessage: 'Preferred name',
  },
  savePersonalDetails: { id: 'editPreferredName.savePersonalDetails', defaultMessage: 'Next' },
  fieldIsEmpty: { id: 'editPreferredName.fieldIsEmpty', defaultMessage: "Oops, this can't be left empty!" },
  fieldLimits2: {
    id: 'editPreferredName.fieldLimits2',
    defaultMessage: 'Preferred name cannot be less than 2 characters',
  },
  fieldLimits61: {
    id: 'editPreferredName.fieldLimits61',
    defaultMessage: 'Preferred name cannot be more than 60 characters',
  },
  fieldContainUnallowedChars: {
    id: 'editPreferredName.fieldContainUnallowedChars',
    defaultMessage: 'Please only enter letters here',
  },
});
