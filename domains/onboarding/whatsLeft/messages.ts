import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages<
  | 'title'
  | 'subtitle'
  | 'accountCreated'
  | 'informationSubmitted'
  | 'toSplitTile'
  | 'verifyEmail'
  | 'verifyEmailDesc'
  | 'paymentMethodTitle'
  | 'paymentMethodDesc'
  | 'verifyIdentityTile'
  | 'verifyIdentityDesc'
  | 'finishLastStepsButton'
>({
  title: { id: 'onboarding.whatsLeft.title', defaultMessage: 'Let’s set up your account' },
  subtitle: {
    id: 'onboarding.whatsLeft.subtitle',
    defaultMessage: 'You’re almost there, finish the last steps to start using Varbo.',
  },
  accountCreated: {
    id: 'onboarding.whatsLeft.accountCreated',
    defaultMessage: 'Set up email and password',
  },
  informationSubmitted: {
    id: 'onboarding.whatsLeft.informationSubmitted',
    defaultMessage: 'Add your personal details',
  },
  toSplitTile: {
    id: 'onboarding.whatsLeft.toSplitTile',
    defaultMessage: '{availableToSpend} to split over time',
  },
  verifyEmail: { id: 'onboarding.whatsLeft.verifyEmail', defaultMessage: 'Verify your email' },
  verifyEmailDesc: {
    id: 'onboarding.whatsLeft.verifyEmailDesc',
    defaultMessage: 'So we know where to contact you',
  },
  paymentMethodTitle: { id: 'onboarding.whatsLeft.paymentMethodTitle', defaultMessage: 'Add a debit card' },
  paymentMethodDesc: {
    id: 'onboarding.whatsLeft.paymentMethodDesc',
    defaultMessage: 'To pay for your Varbo purchases',
  },
  verifyIdentityTile: {
    id: 'onboarding.whatsLeft.verifyIdentityTile',
    defaultMessage: 'Confirm your identity',
  },
  verifyIdentityDesc: {
    id: 'onboarding.whatsLeft.verifyIdentityDesc',
    defaultMessage: "You'll need a legal ID like your passport",
  },
  finishLastStepsButton: {
    id: 'onboarding.whatsLeft.finishLastStepsButton',
    defaultMessage: 'Finish Last Steps',
  },
});

export const oldMessages = defineMessages<
  | 'title'
  | 'subtitle'
  | 'accountCreated'
  | 'informationSubmitted'
  | 'toSplitTile'
  | 'paymentMethodTitle'
  | 'paymentMethodDesc'
  | 'verifyIdentityTile'
  | 'verifyIdentityDesc'
  | 'laterButton'
  | 'finishLastStepsButton'
>({
  title: { id: 'onboarding.whatsLeftOld.title', defaultMessage: "What's left?" },
  subtitle: {
    id: 'onboarding.whatsLeftOld.subtitle',
    defaultMessage: 'You’re almost there, finish the last steps to start using Varbo.',
  },
  accountCreated: { id: 'onboarding.whatsLeftOld.accountCreated', defaultMessage: 'Account created' },
  informationSubmitted: {
    id: 'onboarding.whatsLeftOld.informationSubmitted',
    defaultMessage: 'Information submitted',
  },
  toSplitTile: {
    id: 'onboarding.whatsLeftOld.toSplitTile',
    defaultMessage: '{availableToSpend} to split over time',
  },
  paymentMethodTitle: {
    id: 'onboarding.whatsLeftOld.paymentMethodTitle',
    defaultMessage: 'Add your payment method',
  },
  paymentMethodDesc: {
    id: 'onboarding.whatsLeftOld.paymentMethodDesc',
    defaultMessage: 'How you’ll make payments',
  },
  verifyIdentityTile: {
    id: 'onboarding.whatsLeftOld.verifyIdentityTile',
    defaultMessage: 'Verify your identity',
  },
  verifyIdentityDesc: {
    id: 'onboarding.whatsLeftOld.verifyIdentityDesc',
    defaultMessage: 'Email and legal ID',
  },
  laterButton: { id: 'onboarding.whatsLeftOld.laterButton', defaultMessage: 'Later' },
  finishLastStepsButton: {
    id: 'onboarding.whatsLeftOld.finishLastStepsButton',
    defaultMessage: 'Finish Last Steps',
  },
});
