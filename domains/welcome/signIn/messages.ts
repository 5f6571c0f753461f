import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  welcomeBack: { id: 'login.welcomeBack', defaultMessage: 'Welcome back!' },
  emailPlaceholder: { id: 'login.emailPlaceholder', defaultMessage: 'Email' },
  passwordPlaceholder: { id: 'login.passwordPlaceholder', defaultMessage: 'Password' },
  signIn: { id: 'login.signIn', defaultMessage: 'Log in' },
  forgottenPassword: { id: 'login.forgottenPassword', defaultMessage: 'Forgot your password?' },
  signUp: { id: 'login.signUp', defaultMessage: 'Sign up' },
  emailIsEmpty: { id: 'login.emailIsEmpty', defaultMessage: "Oops, this can't be left empty!" },
  emailNotValid: { id: 'login.emailNotValid', defaultMessage: "Oops, this isn't a valid email!" },
  passwordIsEmpty: { id: 'login.passwordIsEmpty', defaultMessage: "Oops, this can't be left empty!" },
  passwordLengthMin: {
    id: 'signup.passwordLengthMin',
    defaultMessage: 'Oops, should have at least 8 characters!',
  },
  passwordLengthMax: {
    id: 'signup.passwordLengthMax',
    defaultMessage: 'Oops, should have no more then 50 characters!',
  },
});
