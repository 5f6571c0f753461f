import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  create: { id: 'onboarding.passcodeCreate.create', defaultMessage: 'Create a passcode' },
  confirm: { id: 'onboarding.passcodeCreate.confirm', defaultMessage: 'Confirm passcode' },
  mismatchError: {
    id: 'onboarding.passcodeCreate.mismatchError',
    defaultMessage: 'The passcodes you entered don’t match',
  },
  saveError: {
    id: 'onboarding.passcodeCreate.saveError',
    defaultMessage: 'We couldn’t save your passcode. Please try again.',
  },

  created: { id: 'onboarding.passcodeSuccess.created', defaultMessage: 'Passcode created' },
  updated: { id: 'onboarding.passcodeSuccess.title', defaultMessage: 'Passcode updated' },
  savedNewPasscode: {
    id: 'onboarding.passcodeSuccess.savedNewPasscode',
    defaultMessage: "We've saved your new passcode.",
  },
  finish: { id: 'onboarding.passcodeSuccess.finish', defaultMessage: 'Done' },

  enter: { id: 'onboarding.passcodeEnter.enter', defaultMessage: 'Enter your passcode' },
  incorrect: { id: 'onboarding.passcodeEnter.incorrect', defaultMessage: 'Wrong passcode, try again' },
  forgot: { id: 'onboarding.passcodeEnter.forgot', defaultMessage: 'Forgot passcode?' },

  askToLogOut: { id: 'onboarding.passcodeForgottenModal.title', defaultMessage: 'Do you want to log out?' },
  resetAfterSignIn: {
    id: 'onboarding.passcodeForgottenModal.body',
    defaultMessage: 'You will be able to reset your passcode after you sign in',
  },
  logOut: { id: 'onboarding.passcodeForgottenModal.logOut', defaultMessage: 'Log Out' },
  cancel: { id: 'onboarding.passcodeForgottenModal.cancel', defaultMessage: 'Cancel' },
});
