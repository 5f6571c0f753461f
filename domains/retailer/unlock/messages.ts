import { defineMessages } from '@/i18n/defineMessages';

export const unlockMessages = defineMessages({
  willEnable: {
    id: 'merchant.components.bottomSection.willEnableForOneTransaction',
    defaultMessage: 'The Varbo card will be enabled for one transaction',
  },
  isEnabled: {
    id: 'merchant.components.bottomSection.isEnabledForOneTransaction',
    defaultMessage: 'The Varbo card is enabled for one transaction',
  },
  enableCard: { id: 'merchant.components.bottomSection.enableCard', defaultMessage: 'Enable card' },
  openGooglePay: {
    id: 'merchant.components.bottomSection.openGooglePay',
    defaultMessage: 'Open Google Pay',
  },
  finishedShopping: {
    id: 'merchant.components.bottomSection.finishedShopping',
    defaultMessage: 'Finished shopping?',
  },
});

export const rewardsMessages = defineMessages({
  discount: { id: 'merchant.components.rewards.discount', defaultMessage: 'Discount {amount}' },
  rewardsBalance: {
    id: 'merchant.components.rewards.rewardsBalance',
    defaultMessage: 'Rewards balance {amount} points',
  },
  active: {
    id: 'merchant.components.rewards.rewardsActiveText',
    defaultMessage: "We'll discount your next purchase.",
  },
  inactive: {
    id: 'merchant.components.rewards.rewardsInactiveText',
    defaultMessage: 'Discount your next purchase.',
  },
});

export const agreementMessages = defineMessages({
  statement: {
    id: 'merchant.components.unlockSection.vezLoanAgreementStatement',
    defaultMessage:
      'I have reviewed and agreed to the {loanAgreement}. Loans are provided by Vedad Edada Duve member FDIC.',
  },
  loanAgreement: {
    id: 'merchant.components.unlockSection.loanAgreement',
    defaultMessage: 'Loan Agreement',
  },
});
