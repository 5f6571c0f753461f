import { defineMessages } from '@/i18n/defineMessages';

export const informationMessages = defineMessages({
  listItem1: {
    id: 'merchant.autoBilling.listItem1',
    defaultMessage:
      'Your instalment payments will be {automaticallyCollected} from your linked debit card every 2 weeks. {learnMore}',
  },
  automaticallyCollected: {
    id: 'merchant.autoBilling.automaticallyCollected',
    defaultMessage: 'automatically collected',
  },
  manuallyPaying: { id: 'merchant.autoBilling.manuallyPaying', defaultMessage: 'manually paying' },
  listItem1Disabled: {
    id: 'merchant.autoBilling.listItem1Disabled',
    defaultMessage:
      'You are responsible for {manuallyPaying} your instalment payments by their due date on the app.',
  },
  listItem2: {
    id: 'merchant.autoBilling.listItem2',
    defaultMessage: 'This will apply to all future Pay over 6 weeks purchases',
  },
  listItem3: {
    id: 'merchant.autoBilling.listItem3',
    defaultMessage: 'You can always update your Auto Billing preference for existing purchases',
  },
  learnMore: { id: 'merchant.autoBilling.learnMore', defaultMessage: 'Learn more' },
  termsAndConditions: {
    id: 'merchant.autoBilling.termsAndConditions',
    defaultMessage: 'Auto Billing terms',
  },
  note: {
    id: 'merchant.autoBilling.note',
    defaultMessage:
      "By enabling Auto Billing and clicking 'Continue', you authorize us to debit your linked payment card according to your payment schedule and agree to {terms}.",
  },
  noteDisabled: {
    id: 'merchant.autoBilling.noteDisabled',
    defaultMessage:
      'Note: Late repayments can negatively impact your Available to Split amount and ability to use Varbo.',
  },
});

export const choiceMessages = defineMessages({
  autoBillingTitle: {
    id: 'merchant.autoBilling.autoBillingTitle',
    defaultMessage: 'Choose your Auto Billing preference',
  },
  enableForAllNew: {
    id: 'merchant.autoBilling.enableForAllNew',
    defaultMessage: 'Enable for all new purchases',
  },
  enableForAllNewPreview: {
    id: 'merchant.autoBilling.enableForAllNewPreview',
    defaultMessage:
      'Your instalment payments will be automatically collected from your linked debit card every 2 weeks.',
  },
  disableForAllNew: {
    id: 'merchant.autoBilling.disableForAllNew',
    defaultMessage: 'Disable for all new purchases',
  },
  disableForAllNewPreview: {
    id: 'merchant.autoBilling.disableForAllNewPreview',
    defaultMessage:
      'You are responsible for manually paying your instalment payments by their due date on the app.',
  },
});

export const learnMoreMessages = defineMessages({
  howDoesItWork: {
    id: 'settings.learnMoreModal.howDoesItWork',
    defaultMessage: 'How do instalment payments work with Auto Billing enabled?',
  },
  uponCheckout: {
    id: 'settings.learnMoreModal.uponCheckout',
    defaultMessage:
      'Upon checkout, Varbo (on behalf of its partner bank) will place a hold for the amount of your first payment and withdraw it from your account as soon as the next day. Your subsequent instalments will automatically come out of your linked payment card every 2 weeks.',
  },
  gotIt: { id: 'settings.learnMoreModal.gotIt', defaultMessage: 'Got it' },
});

export const explanationMessages = defineMessages({
  autoBillingTitle: { id: 'merchant.autoBillingV1.autoBillingTitle', defaultMessage: 'Auto Billing' },
  howDoInstalmentPaymentsWork: {
    id: 'merchant.autoBillingV1.howDoInstalmentPaymentsWork',
    defaultMessage: 'How do instalment payments work?',
  },
  ifAutoBillingIsEnabledTitle: {
    id: 'merchant.autoBillingV1.ifAutoBillingIsEnabledTitle',
    defaultMessage: 'If Auto Billing is enabled',
  },
  ifAutoBillingIsEnabledDescription: {
    id: 'merchant.autoBillingV1.ifAutoBillingIsEnabledDescription',
    defaultMessage:
      'Varbo (on behalf of its partner bank) will place a hold for the amount of your first payment ({percentage}) and withdraw it from your account as soon as the next day. Your subsequent instalments will {automatically} come out of your linked payment card every 2 weeks.',
  },
  automatically: { id: 'merchant.autoBillingV1.automatically', defaultMessage: 'automatically' },
  ifAutoBillingIsDisabledTitle: {
    id: 'merchant.autoBillingV1.ifAutoBillingIsDisabledTitle',
    defaultMessage: 'If Auto Billing is disabled',
  },
  ifAutoBillingIsDisabledDescription: {
    id: 'merchant.autoBillingV1.ifAutoBillingIsDisabledDescription',
    defaultMessage:
      'You are responsible for paying your instalments by their due date {manually} in the app. Late repayments can negatively impact your available to split amount and ability to use Varbo.',
  },
  manually: { id: 'merchant.autoBillingV1.manually', defaultMessage: 'manually' },
  canIChange: {
    id: 'merchant.autoBillingV1.canIChange',
    defaultMessage: 'Can I change my Auto Billing preference?',
  },
  canIChangeDescription: {
    id: 'merchant.autoBillingV1.canIChangeDescription',
    defaultMessage:
      'Yes. Depending on the Auto Billing preference applied at checkout, you may change it during the course of a loan. However, you can only change your preference up to 2 days before an instalment is due and you may only change this preference once.',
  },
  authorizeAutoBilling: {
    id: 'merchant.autoBillingV1.authorizeAutoBilling',
    defaultMessage:
      'By enabling auto billing and selecting Continue, you authorize us to debit your linked payment card according to your payment schedule and agree to {terms}.',
  },
  termsAndConditions: {
    id: 'merchant.autoBillingV1.termsAndConditions',
    defaultMessage: 'Auto Billing terms',
  },
});
