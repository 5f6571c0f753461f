import { defineMessages } from '@/i18n/defineMessages';

export const buttonMessages = defineMessages({
  payNow: { id: 'liveChatReminder.modal.buttons.payNowButton', defaultMessage: 'Pay now' },
  completeVerification: {
    id: 'liveChatReminder.modal.buttons.completeVerificationButton',
    defaultMessage: 'Complete verification',
  },
  contactAgency: {
    id: 'liveChatReminder.modal.buttons.contactCRSButtonText',
    defaultMessage: 'Contact CRS',
  },
  liveChat: { id: 'liveChatReminder.modal.buttons.liveChat', defaultMessage: 'Live chat' },
});

export const overdueMessages = defineMessages({
  title: {
    id: 'liveChatReminder.modal.titles.overdue',
    defaultMessage: 'Before we chat, have you paid the overdue instalment?',
  },
  paragraphOne: {
    id: 'liveChatReminder.modal.content.overdueParagraphOne',
    defaultMessage:
      "We've put your card on hold for now. You'll be able to start spending with Varbo once you've settled your account.",
  },
  paragraphTwo: {
    id: 'liveChatReminder.modal.content.overdueParagraphTwo',
    defaultMessage:
      'If you’re having financial difficulties, or want to chat about anything else, let us know so we can help.',
  },
});

export const identityMessages = defineMessages({
  title: {
    id: 'liveChatReminder.modal.titles.IDVRequiredTitle',
    defaultMessage: 'Before we chat, have you completed ID verification?',
  },
  paragraph: {
    id: 'liveChatReminder.modal.content.IDVRequiredParagraph',
    defaultMessage:
      "When you complete ID verification, you'll able to shop. Varbo accepts any of the following documents.",
  },
  passport: { id: 'liveChatReminder.modal.content.IDVRequiredBulletOne', defaultMessage: 'Passport' },
  drivingLicence: {
    id: 'liveChatReminder.modal.content.IDVRequiredBulletTwo',
    defaultMessage: 'Driving licence',
  },
  identityCard: {
    id: 'liveChatReminder.modal.content.IDVRequiredBulletThree',
    defaultMessage: 'CitizenCard with PASS hologram',
  },
  footNote: {
    id: 'liveChatReminder.modal.content.IDVRequiredBulletFootNote',
    defaultMessage: 'For anything else, continue to live chat.',
  },
});

export const agencyMessages = defineMessages({
  title: {
    id: 'liveChatReminder.modal.titles.overdueDRATitle',
    defaultMessage: 'If you’re settling payments, it’s best to contact the Debt Recover Agency',
  },
  paragraphOne: {
    id: 'liveChatReminder.modal.content.overdueDRAParagraphOne',
    defaultMessage:
      'Your account has been referred to the debt resolution agency Credit Resource Solutions (CRS), because an outstanding balance is overdue by 60 days or more. Until it is cleared you won’t be able to use Varbo, and every payment attempt will be declined.',
  },
  paragraphTwo: {
    id: 'liveChatReminder.modal.content.overdueDRAParagraphTwo',
    defaultMessage: 'You can reach CRS by live chat at {site}, or by telephone on {phone}.',
  },
});
