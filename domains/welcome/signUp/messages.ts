import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  title: { id: 'onboarding.signup.title', defaultMessage: 'Create your Varbo account' },
  emailPlaceholder: { id: 'onboarding.signup.emailPlaceholder', defaultMessage: 'Email' },
  passwordPlaceholder: { id: 'onboarding.signup.passwordPlaceholder', defaultMessage: 'Password' },
  iHaveCheckedMyEmail: {
    id: 'onboarding.signup.iHaveCheckedMyEmail',
    defaultMessage: 'I’ve checked my email is correct',
  },
  agreeToTerms: {
    id: 'onboarding.signup.agreeToTerms',
    defaultMessage:
      'By continuing, you agree to our {privacyPolicy}, {terms}, and our {ECD}. We will also run a pre qualification for credit. By checking the box & selecting “Create account” below, you authorize us and Vedad Edada Duve to obtain a credit report on you through Experian.',
  },
  keepMeUpToDate: {
    id: 'onboarding.signup.keepMeUpToDate',
    defaultMessage: 'Keep me up to date with the latest discounts & features.',
  },
  readAndAccepted: {
    id: 'onboarding.signup.readAndAccepted',
    defaultMessage: 'By continuing you confirm you have read and accepted Varbo’s {tcLink} and {ppLink}',
  },
  tcLink: { id: 'onboarding.signup.tcLink', defaultMessage: 'Terms & Conditions' },
  ppLink: { id: 'onboarding.signup.ppLink', defaultMessage: 'Privacy Policy' },
  ECD: { id: 'onboarding.signup.ECD', defaultMessage: 'Electronic Communications Disclosure' },
  patriotActNotice: { id: 'onboarding.signup.patriotActNotice', defaultMessage: 'US Patriot Act Notice' },
  emailIsEmpty: {
    id: 'onboarding.signup.emailIsEmpty',
    defaultMessage: "Oops, this can't be left empty!",
  },
  emailNotValid: {
    id: 'onboarding.signup.emailNotValid',
    defaultMessage: "Oops, this isn't a valid email!",
  },
  passwordIsEmpty: {
    id: 'onboarding.signup.passwordIsEmpty',
    defaultMessage: "Oops, this can't be left empty!",
  },
  passwordLengthMin: {
    id: 'onboarding.signup.passwordLengthMin',
    defaultMessage: 'Oops, should have at least 8 characters!',
  },
  passwordLengthMax: {
    id: 'onboarding.signup.passwordLengthMax',
    defaultMessage: 'Oops, should have no more then 50 characters!',
  },
  checkboxNotValid: {
    id: 'onboarding.signup.checkboxNotValid',
    defaultMessage: 'You must confirm you have checked your email is correct.',
  },
});
