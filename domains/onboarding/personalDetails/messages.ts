import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  title: { id: 'onboarding.personalDetails.title', defaultMessage: 'Tell us about yourself' },
  firstNamePlaceholder: {
    id: 'onboarding.personalDetails.firstNamePlaceholder',
    defaultMessage: 'Legal first name',
  },
  lastNamePlaceholder: {
    id: 'onboarding.personalDetails.lastNamePlaceholder',
    defaultMessage: 'Legal last name',
  },
  dobPlaceholder: { id: 'onboarding.personalDetails.dobPlaceholder', defaultMessage: 'Date of birth' },
  addressInputTitle: { id: 'onboarding.personalDetails.addressInputTitle', defaultMessage: 'Home Address' },
  addressSearchPlaceholder: {
    id: 'onboarding.personalDetails.addressSearchPlaceholder',
    defaultMessage: 'Search for home address',
  },
  creditCheck: {
    id: 'onboarding.personalDetails.creditCheck',
    defaultMessage:
      'Your Varbo account, available credit limit and spend history will be reported to credit reference agencies. This could affect your credit score.',
  },
  readyToSubmit: { id: 'onboarding.personalDetails.readyToSubmit', defaultMessage: 'Ready To Submit' },
  fieldIsEmpty: {
    id: 'onboarding.personalDetails.fieldIsEmpty',
    defaultMessage: "Oops, this can't be left empty!",
  },
  fieldLimits2To30: {
    id: 'onboarding.personalDetails.fieldLimits2To30',
    defaultMessage: 'Please enter 2 to 30 letters here',
  },
  fieldContainUnallowedChars: {
    id: 'onboarding.personalDetails.fieldContainUnallowedChars',
    defaultMessage: 'Please only enter letters here',
  },
  dateNotCorrect: {
    id: 'onboarding.personalDetails.dateNotCorrect',
    defaultMessage: 'Oops, date is not correct!',
  },
  inappropriateAge18: {
    id: 'onboarding.personalDetails.inappropriateAge18',
    defaultMessage: 'Oops, you should be 18+!',
  },
});
