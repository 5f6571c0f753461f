import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  signaturePlaceholder: {
    id: 'onboarding.agreementSignature.signaturePlaceholder',
    defaultMessage: 'Sign name here',
  },
  signatureNotValid: {
    id: 'onboarding.agreementSignature.signatureNotValid',
    defaultMessage: 'Please enter only letters, hyphens and full-stops',
  },
  signAndAgree: { id: 'onboarding.agreementSignature.signAndAgree', defaultMessage: 'Sign and agree' },
});
