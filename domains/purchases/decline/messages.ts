import { defineMessages } from '@/i18n/defineMessages';

export const overdueMessages = defineMessages({
  titleMultiple: { id: 'overdueDecline.titleMultiple', defaultMessage: "You've missed {amount} payments" },
  titleSingle: { id: 'overdueDecline.titleSingle', defaultMessage: "You've missed a payment" },
  paragraph: {
    id: 'overdueDecline.paragraph',
    defaultMessage:
      "We’ve put your card on hold for now. You'll be able to use Varbo again when you’ve settled your account.",
  },
  help: { id: 'overdueDecline.help', defaultMessage: 'Struggling to pay? {helpLink}' },
  helpLink: { id: 'overdueDecline.helpLink', defaultMessage: 'Let us know so we can help.' },
  payNowButton: { id: 'overdueDecline.payNowButton', defaultMessage: 'Pay now' },
});

export const notUnlockedMessages = defineMessages({
  title: { id: 'notUnlockedRetailer.title', defaultMessage: "You didn't enable Varbo card before shopping" },
  paragraph: {
    id: 'notUnlockedRetailer.paragraph',
    defaultMessage:
      "Your card was declined because it wasn't enabled to shop with a specific retailer. Don't worry, it's an easy fix...",
  },
  pointOne: { id: 'notUnlockedRetailer.pointOne', defaultMessage: 'Search for your store' },
  pointTwo: { id: 'notUnlockedRetailer.pointTwo', defaultMessage: 'Choose how you want to pay' },
  pointThree: { id: 'notUnlockedRetailer.pointThree', defaultMessage: 'Click ‘Enable card’' },
  buttonText: { id: 'notUnlockedRetailer.buttonText', defaultMessage: 'Search for your store' },
});

export const insufficientFundsMessages = defineMessages({
  title: { id: 'insufficientFunds.title', defaultMessage: 'Your card has insufficient funds' },
  paragraph: {
    id: 'insufficientFunds.paragraph',
    defaultMessage:
      'Your card was declined because you have insufficient funds. Transfer money to your linked debit card to complete your purchase.',
  },
  pointOne: { id: 'insufficientFunds.pointOne', defaultMessage: 'Pay now, you need 100% of the total price' },
  pointTwo: {
    id: 'insufficientFunds.pointTwo',
    defaultMessage: 'Pay over 6 weeks, you need 25% of the total price',
  },
  buttonText: { id: 'insufficientFunds.buttonText', defaultMessage: 'Try again' },
});

export const wrongRetailerMessages = defineMessages({
  title: { id: 'wrongRetailer.title', defaultMessage: 'You activated Varbo for a different store' },
  paragraph: {
    id: 'wrongRetailer.paragraph',
    defaultMessage:
      'Your card was declined because it wasn’t enabled to shop with this retailer. Don’t worry, it’s an easy fix...',
  },
  pointOne: { id: 'wrongRetailer.pointOne', defaultMessage: 'Search for your store' },
  pointTwo: { id: 'wrongRetailer.pointTwo', defaultMessage: 'Make sure you’ve selected the right store' },
  pointThree: {
    id: 'wrongRetailer.pointThree',
    defaultMessage: 'Choose how you want to pay and enable your Varbo card',
  },
  pointFour: { id: 'wrongRetailer.pointFour', defaultMessage: 'Check out with Varbo' },
  buttonText: { id: 'wrongRetailer.buttonText', defaultMessage: 'Search for your store' },
});

export const blockedMerchantMessages = defineMessages({
  title: { id: 'blockedMerchant.title', defaultMessage: "Varbo isn't applicable at this store" },
  paragraphOne: {
    id: 'blockedMerchant.paragraphOne',
    defaultMessage:
      'There are some goods, digital content and services that you cannot pay for with Varbo, including alcohol, gambling, foreign currency, vouchers and more.',
  },
  paragraphTwo: {
    id: 'blockedMerchant.paragraphTwo',
    defaultMessage: 'Our apologies for the inconvenience caused.',
  },
  buttonText: { id: 'blockedMerchant.buttonText', defaultMessage: 'Search for your store' },
});

export const completeIdvMessages = defineMessages({
  title: { id: 'completeIdv.title', defaultMessage: 'We need to verify your ID' },
  paragraph: {
    id: 'completeIdv.paragraph',
    defaultMessage: 'Before you can start shopping, we need to quickly verify your ID using:',
  },
  pointOne: { id: 'completeIdv.pointOne', defaultMessage: 'Passport' },
  pointTwo: { id: 'completeIdv.pointTwo', defaultMessage: 'Driving license' },
  pointThree: { id: 'completeIdv.pointThree', defaultMessage: 'CitizenCard with PASS hologram' },
  buttonText: { id: 'completeIdv.buttonText', defaultMessage: 'Complete verification' },
});

export const acquirerDeclinedMessages = defineMessages({
  title: { id: 'acquirerDeclined.title', defaultMessage: 'Your bank declined your purchase' },
  paragraphOne: {
    id: 'acquirerDeclined.paragraphOne',
    defaultMessage:
      'To resolve this issue, please get in touch with your bank directly and then try using Varbo again.',
  },
  paragraphTwo: {
    id: 'acquirerDeclined.paragraphTwo',
    defaultMessage: 'Our apologies for the inconvenience caused.',
  },
  buttonText: { id: 'acquirerDeclined.buttonText', defaultMessage: 'Continue' },
});

export const limitMonthlyMessages = defineMessages({
  title: { id: 'limitMonthly.title', defaultMessage: 'You are over your monthly limit' },
  paragraphOne: {
    id: 'limitMonthly.paragraphOne',
    defaultMessage: 'You’ve exceeded the {amount} limit. It will be reset next month.',
  },
  paragraphTwo: {
    id: 'limitMonthly.paragraphTwo',
    defaultMessage: 'You can still use Varbo to pay as long as you don’t exceed this limit.',
  },
  paragraphThree: {
    id: 'limitMonthly.paragraphThree',
    defaultMessage: 'Our apologies for the inconvenience caused.',
  },
  buttonText: { id: 'limitMonthly.buttonText', defaultMessage: 'Continue' },
});

export const limitDailyMessages = defineMessages({
  title: { id: 'limitDaily.title', defaultMessage: 'You are over your daily limit' },
  paragraphOne: {
    id: 'limitDaily.paragraphOne',
    defaultMessage: 'You’ve exceeded the {amount} limit. It will be reset tomorrow.',
  },
  paragraphTwo: {
    id: 'limitDaily.paragraphTwo',
    defaultMessage: 'You can still use Varbo to pay as long as you don’t exceed this limit.',
  },
  paragraphThree: {
    id: 'limitDaily.paragraphThree',
    defaultMessage: 'Our apologies for the inconvenience caused.',
  },
  buttonText: { id: 'limitDaily.buttonText', defaultMessage: 'Continue' },
});

export const limitTransactionMessages = defineMessages({
  title: { id: 'limitTransaction.title', defaultMessage: 'You are over your transaction limit' },
  paragraphOne: {
    id: 'limitTransaction.paragraphOne',
    defaultMessage:
      'You’ve exceeded the {amount} limit. You can still use Varbo to pay for smaller transactions.',
  },
  paragraphTwo: {
    id: 'limitTransaction.paragraphTwo',
    defaultMessage: 'Our apologies for the inconvenience caused.',
  },
  buttonText: { id: 'limitTransaction.buttonText', defaultMessage: 'Continue' },
});

export const limitSplitMessages = defineMessages({
  title: { id: 'limitSplit.title', defaultMessage: 'You are over your Pay over 6 weeks limit' },
  paragraphOne: {
    id: 'limitSplit.paragraphOne',
    defaultMessage:
      'You’ve exceeded your limit. If you have any pending instalments, you could pay them off to replenish your limit.',
  },
  paragraphTwo: {
    id: 'limitSplit.paragraphTwo',
    defaultMessage: 'Our apologies for the inconvenience caused.',
  },
  buttonText: { id: 'limitSplit.buttonText', defaultMessage: 'Pay now' },
});

export const videoMessages = defineMessages({
  play: { id: 'declineNotification.playVideo', defaultMessage: 'Play video' },
});
