import { defineMessages } from '@/i18n/defineMessages';

export const deactivateMessages = defineMessages({
  confirmTitle: { id: 'deactivateAccount.confirmTitle', defaultMessage: 'Are you sure you want to leave?' },
  confirmParagraph: {
    id: 'deactivateAccount.confirmParagraph',
    defaultMessage: 'Please note, if you delete your account the Varbo card will stop working.',
  },
  confirmParagraphUS: {
    id: 'deactivateAccount.confirmParagraphUS',
    defaultMessage:
      'Please note, to reactivate your account you will have to reach out to Customer Support. A soft credit check will then decide whether it can be reinstated, and reinstatement is not guaranteed.',
  },
  keepIt: { id: 'deactivateAccount.keepIt', defaultMessage: 'No, keep it' },
  confirm: { id: 'deactivateAccount.confirm', defaultMessage: 'Yes, deactivate my account' },
  success: { id: 'deactivateAccount.success', defaultMessage: 'Your account has been deactivated' },
  goodbye: { id: 'deactivateAccount.goodbye', defaultMessage: "We're here if you change your mind." },
});
