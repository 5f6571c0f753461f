import { defineMessages } from '@/i18n/defineMessages';

// Auto Billing for one purchase

export const toggleMessages = defineMessages({
  autoBillingState: {
    id: 'paymentDetails.autoBillingToggle.autoBillingState',
    defaultMessage: 'Auto Billing',
  },
});

export const purchaseModalMessages = defineMessages({
  areYouSure: { id: 'paymentDetails.autoBillingModal.areYouSure', defaultMessage: 'Are you sure?' },
  pleaseNote: {
    id: 'paymentDetails.autoBillingModal.pleaseNote',
    defaultMessage:
      'After you switch Auto Billing off, we will stop automatically collecting your instalment payments. You will have to manually pay your instalments on the app when they are due. If you change your mind, you can turn Auto Billing back on for this loan.',
  },
  pleaseNoteEnabling: {
    id: 'paymentDetails.autoBillingModal.pleaseNoteEnabling',
    defaultMessage:
      'Once Auto Billing is turned on, any future instalments on this loan will be automatically collected from your linked payment card. If you change your mind, you can turn Auto Billing back off for this loan. By enabling Auto Billing and selecting “Switch Auto Billing on”, you authorize us to debit your linked payment card according to your payment schedule and agree to our {terms}.',
  },
  switchAutoBillingOff: {
    id: 'paymentDetails.autoBillingModal.switchAutoBillingOff',
    defaultMessage: 'Switch Auto Billing off',
  },
  switchAutoBillingOn: {
    id: 'paymentDetails.autoBillingModal.switchAutoBillingOn',
    defaultMessage: 'Switch Auto Billing on',
  },
  cancel: { id: 'paymentDetails.autoBillingModal.cancel', defaultMessage: 'Cancel' },
  disablingFailed: {
    id: 'paymentDetails.autoBillingModal.disablingFailed',
    defaultMessage: "We couldn't disable Auto Billing",
  },
  enablingFailed: {
    id: 'paymentDetails.autoBillingModal.enablingFailed',
    defaultMessage: "We couldn't enable Auto Billing",
  },
  enablingFailedDescription: {
    id: 'paymentDetails.autoBillingModal.enablingFailedDescription',
    defaultMessage: 'Auto billing was not enabled. Please try again or contact support.',
  },
  disablingFailedDescription: {
    id: 'paymentDetails.autoBillingModal.disablingFailedDescription',
    defaultMessage: 'Auto billing was not disabled. Please try again or contact support.',
  },
  disablingFailedGotIt: {
    id: 'paymentDetails.autoBillingModal.disablingFailedGotIt',
    defaultMessage: 'Got it',
  },
  termsAndConditions: {
    id: 'paymentDetails.autoBillingModal.termsAndConditions',
    defaultMessage: 'Auto Billing terms',
  },
});

export const infoMessages = defineMessages({
  gotIt: { id: 'paymentDetails.autoBillingInfoModal.gotIt', defaultMessage: 'Got it' },
  howDoIChange: {
    id: 'paymentDetails.autoBillingInfoModal.howDoIChange',
    defaultMessage: 'How do I change my Auto Billing preference for existing loans?',
  },
  yourMasterToggle: {
    id: 'paymentDetails.autoBillingInfoModal.yourMasterToggle',
    defaultMessage:
      "Your Auto Billing 'master toggle' (you can find this under Settings > Auto Billing) controls whether your upcoming Pay over 6 weeks purchases will be billed automatically or not. This setting can be updated anytime.",
  },
  changeInPurchaseDetails: {
    id: 'paymentDetails.autoBillingInfoModal.changeInPurchaseDetails',
    defaultMessage:
      'However, you can also change the Auto Billing setting for existing loans on the purchase details screen of that transaction.',
  },
  updatePreference: {
    id: 'paymentDetails.autoBillingInfoModal.updatePreference',
    defaultMessage:
      'Simply update the Auto Billing toggle of the specific purchase. You may change your preference up to 2 days before an instalment is due.',
  },
  authorizeAutoBilling: {
    id: 'paymentDetails.autoBillingInfoModal.authorizeAutoBilling',
    defaultMessage:
      'By enabling Auto Billing, you authorize us to debit your linked payment card according to your payment schedule and agree to {terms}.',
  },
  termsAndConditions: {
    id: 'paymentDetails.autoBillingInfoModal.termsAndConditions',
    defaultMessage: 'Auto Billing terms',
  },
});

export const infoV1Messages = defineMessages({
  gotIt: { id: 'paymentDetails.autoBillingInfoModalV1.gotIt', defaultMessage: 'Got it' },
  howAutoBillingWorks: {
    id: 'paymentDetails.autoBillingInfoModalV1.howAutoBillingWorks',
    defaultMessage: 'How Auto Billing works',
  },
  howAutoBillingWorksDescription: {
    id: 'paymentDetails.autoBillingInfoModalV1.howAutoBillingWorksDescription',
    defaultMessage:
      'Varbo (on behalf of its partner bank) will place a hold for the amount of your first payment ({percentage}) and withdraw it from your account as soon as the next day. Your subsequent instalments will automatically come out of your linked payment card every 2 weeks. If Auto Billing is disabled, you are responsible for paying your instalments by their due date manually in the app. Late repayments can negatively impact your available spend and ability to use Varbo.',
  },
  canIChangeDescription: {
    id: 'paymentDetails.autoBillingInfoModalV1.canIChangeDescription',
    defaultMessage:
      'You may change your Auto Billing preference during the course of a loan. However, you can only change your preference up to 2 days before an instalment is due and you may only change this preference once.',
  },
  authorizeAutoBilling: {
    id: 'paymentDetails.autoBillingInfoModalV1.authorizeAutoBilling',
    defaultMessage:
      'By enabling Auto Billing, you authorize us to debit your linked payment card according to your payment schedule and agree to {terms}.',
  },
  termsAndConditions: {
    id: 'paymentDetails.autoBillingInfoModalV1.termsAndConditions',
    defaultMessage: 'Auto Billing terms',
  },
});

// Auto Billing for all purchases to come

export const preferenceMessages = defineMessages({
  autoBillingEnabled: {
    id: 'settings.autoBilling.autoBillingEnabled',
    defaultMessage: 'Auto Billing enabled',
  },
  autoBillingDisabled: {
    id: 'settings.autoBilling.autoBillingDisabled',
    defaultMessage: 'Auto Billing disabled',
  },
  forAllUpcomingPurchases: {
    id: 'settings.autoBilling.forAllUpcomingPurchases',
    defaultMessage: 'For all upcoming purchases',
  },
  whatHappensDisabled: {
    id: 'settings.autoBilling.whatHappensDisabled',
    defaultMessage: 'What happens when Auto Billing is disabled?',
  },
  whatHappensEnabled: {
    id: 'settings.autoBilling.whatHappensEnabled',
    defaultMessage: 'What happens when Auto Billing is enabled?',
  },
  canIChange: {
    id: 'settings.autoBilling.canIChange',
    defaultMessage: 'Can I change my Auto Billing preference?',
  },
  yesYouCanChange: {
    id: 'settings.autoBilling.yesYouCanChange',
    defaultMessage: 'Yes! You can change your Auto Billing preference in 2 ways:',
  },
  toChangeAllFuture: {
    id: 'settings.autoBilling.toChangeAllFuture',
    defaultMessage:
      "{toChangeAllFutureHeadline} Simply update the Auto Billing 'master toggle' within Settings (Settings > Auto Billing). Note that this will not change the Auto Billing preference of any currently open Pay over 6 weeks purchases.",
  },
  toChangeAllFutureHeadline: {
    id: 'settings.autoBilling.toChangeAllFutureHeadline',
    defaultMessage: 'To change your preference for all future purchases:',
  },
  toChangeExisting: {
    id: 'settings.autoBilling.toChangeExisting',
    defaultMessage:
      '{toChangeExistingHeadline} Go to the purchase details screen of the transaction (Purchases & Payments > select the purchase) and update the Auto Billing toggle for that transaction.',
  },
  toChangeExistingHeadline: {
    id: 'settings.autoBilling.toChangeExistingHeadline',
    defaultMessage: 'To change your preference for existing Pay over 6 weeks purchases:',
  },
});

export const preferenceInformationMessages = defineMessages({
  listItem1: {
    id: 'settings.autoBilling.listItem1',
    defaultMessage:
      'Your instalment payments will be {automaticallyCollected} from your linked debit card every 2 weeks. {learnMore}',
  },
  automaticallyCollected: {
    id: 'settings.autoBilling.automaticallyCollected',
    defaultMessage: 'automatically collected',
  },
  manuallyPaying: { id: 'settings.autoBilling.manuallyPaying', defaultMessage: 'manually paying' },
  listItem1Disabled: {
    id: 'settings.autoBilling.listItem1Disabled',
    defaultMessage:
      'You are responsible for {manuallyPaying} your instalment payments by their due date on the app.',
  },
  listItem2: {
    id: 'settings.autoBilling.listItem2',
    defaultMessage: 'This will apply to all future Pay over 6 weeks purchases.',
  },
  listItem3: {
    id: 'settings.autoBilling.listItem3',
    defaultMessage: 'You can always update your Auto Billing preference for existing purchases.',
  },
  learnMore: { id: 'settings.autoBilling.learnMore', defaultMessage: 'Learn more' },
  termsAndConditions: {
    id: 'settings.autoBilling.termsAndConditions',
    defaultMessage: 'Auto Billing terms',
  },
  note: {
    id: 'settings.autoBilling.note',
    defaultMessage:
      'By enabling Auto Billing, you authorize us to debit your linked payment card according to your payment schedule and agree to {terms}.',
  },
  noteDisabled: {
    id: 'settings.autoBilling.noteDisabled',
    defaultMessage:
      'Note: Late repayments can negatively impact your Available to Split amount and ability to use Varbo.',
  },
});

export const masterModalMessages = defineMessages({
  areYouSure: { id: 'settings.autoBillingModal.areYouSure', defaultMessage: 'Are you sure?' },
  pleaseNote: {
    id: 'settings.autoBillingModal.pleaseNote',
    defaultMessage:
      'You are about to switch off Auto Billing for all future Pay over 6 weeks purchases This means we will not automatically collect instalment payments. You will have to manually pay your instalments when they are due.',
  },
  pleaseNoteEnabling: {
    id: 'settings.autoBillingModal.pleaseNoteEnabling',
    defaultMessage:
      'You are about to switch Auto Billing on for all future Pay over 6 weeks purchases This means we will collect instalment payments from your linked payment card on their due date. By enabling Auto Billing you agree to our {terms}.',
  },
  switchAutoBillingOff: {
    id: 'settings.autoBillingModal.switchAutoBillingOff',
    defaultMessage: 'Switch Auto Billing off',
  },
  switchAutoBillingOn: {
    id: 'settings.autoBillingModal.switchAutoBillingOn',
    defaultMessage: 'Switch Auto Billing on',
  },
  cancel: { id: 'settings.autoBillingModal.cancel', defaultMessage: 'Cancel' },
  disablingFailed: {
    id: 'settings.autoBillingModal.disablingFailed',
    defaultMessage: "We couldn't disable Auto Billing",
  },
  enablingFailed: {
    id: 'settings.autoBillingModal.enablingFailed',
    defaultMessage: "We couldn't enable Auto Billing",
  },
  enablingFailedDescription: {
    id: 'settings.autoBillingModal.enablingFailedDescription',
    defaultMessage: 'Auto billing was not enabled. Please try again or contact support.',
  },
  disablingFailedDescription: {
    id: 'settings.autoBillingModal.disablingFailedDescription',
    defaultMessage: 'Auto billing was not disabled. Please try again or contact support.',
  },
  disablingFailedGotIt: { id: 'settings.autoBillingModal.disablingFailedGotIt', defaultMessage: 'Got it' },
  termsAndConditions: {
    id: 'settings.autoBillingModal.termsAndConditions',
    defaultMessage: 'Auto Billing terms',
  },
});
