import { defineMessages } from '@/i18n/defineMessages';

export const spendLimitMessages = defineMessages({
  title: { id: 'onboarding.spendLimitIncreaseModal.title', defaultMessage: 'Hooray!' },
  subtitle: {
    id: 'onboarding.spendLimitIncreaseModal.subtitle',
    defaultMessage: 'You have a new spend limit',
  },
  body: {
    id: 'onboarding.spendLimitIncreaseModal.body',
    defaultMessage:
      'Your spend limit may further increase with good repayment behaviour, however, it may also decrease if you miss your repayments.',
  },
  shopNow: { id: 'onboarding.spendLimitIncreaseModal.shopNow', defaultMessage: 'Shop Now' },
});
