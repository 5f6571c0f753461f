import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  edit: { id: 'profile.edit', defaultMessage: 'Edit' },
  emailNotVerified: { id: 'profile.emailNotVerified', defaultMessage: 'Email address not verified.' },
  verifyEmail: { id: 'profile.verifyEmail', defaultMessage: 'Verify now.' },
  wantToChangeSomething: {
    id: 'profile.wantToChangeSomething',
    defaultMessage: 'Want to change something?',
  },
  contactSupport: { id: 'profile.contactSupport', defaultMessage: 'Contact support' },
  deactivate: { id: 'profile.deactivate', defaultMessage: 'Deactivate account' },
  completeIdVerification: {
    id: 'profile.complete_id_verification',
    defaultMessage: 'Complete ID Verification',
  },
  goToOnfido: { id: 'profile.go_to_onfido', defaultMessage: 'Go to Onfido' },
});

/** Shown after a detail was changed. */
export const updatedMessages = defineMessages({
  title: { id: 'personal-details-updated-screen.title', defaultMessage: 'Details updated' },
  weHaveSavedYourNewDetails: {
    id: 'personal-details-updated-screen.weHaveSavedYourNewDetails',
    defaultMessage: 'We have now saved your new details',
  },
  continue: { id: 'personal-details-updated-screen.body.continue', defaultMessage: 'Continue' },
});
