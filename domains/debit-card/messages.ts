import { defineMessages } from '@/i18n/defineMessages';

export const formMessages = defineMessages({
  nameOnCard: { id: 'addDebitCard.nameOnCard', defaultMessage: 'Name on card' },
  nameRefused: { id: 'vaultFields.refused.cardHolder', defaultMessage: 'Enter the name on your card' },
  cardNumber: { id: 'addDebitCard.cardNumber', defaultMessage: 'Card number' },
  exp: { id: 'addDebitCard.exp', defaultMessage: 'Exp' },
  cvv: { id: 'addDebitCard.cvv', defaultMessage: 'CVV' },
  scanCard: { id: 'addDebitCard.scanCard', defaultMessage: 'Scan card' },
  billingAddress: { id: 'addDebitCard.billingAddress', defaultMessage: 'Billing Address' },
  submit: { id: 'addDebitCard.submit', defaultMessage: 'Add Card' },
  submitUpdate: { id: 'addDebitCard.submitUpdate', defaultMessage: 'Update Card' },
});

export const confirmMessages = defineMessages({
  bannerTitle: { id: 'addDebit.bannerTitle', defaultMessage: 'Confirm your debit card details' },
  bannerDescription: {
    id: 'addDebit.bannerDescription',
    defaultMessage: 'For security reasons, we need you to reconfirm your card details to make this payment',
  },
});

/** The texts of the sheet that opens over the form once a card is linked. */
export const addedMessages = defineMessages({
  cardConfirmed: { id: 'addDebitCard.success.cardConfirmed', defaultMessage: 'Card confirmed' },
  makeAPayment: {
    id: 'addDebitCard.success.makeAPayment',
    defaultMessage: 'You can now make your payment',
  },
  titleAlt: { id: 'addDebitCard.success.titleAlt', defaultMessage: 'Card added' },
  startShopping: {
    id: 'addDebitCard.success.startShopping',
    defaultMessage: 'You’ve linked a debit card to your Varbo account.',
  },
  finish: { id: 'addDebitCard.success.finish', defaultMessage: 'Continue' },
});

export const successMessages = defineMessages({
  cardConfirmed: { id: 'debit.success.cardConfirmed', defaultMessage: 'Card confirmed' },
  titleAlt: { id: 'debit.success.titleAlt', defaultMessage: 'Card successfully added' },
  makeAPayment: { id: 'debit.success.makeAPayment', defaultMessage: 'You can now make your payment' },
  almostThere: {
    id: 'debit.success.almostThere',
    defaultMessage: 'Almost there, continue setting up your account to get shopping.',
  },
  startShopping: { id: 'debit.success.startShopping', defaultMessage: 'You’re ready to start shopping!' },
  verifyId: { id: 'debit.success.verifyId', defaultMessage: 'Verify ID' },
  verifyEmail: { id: 'debit.success.verifyEmail', defaultMessage: 'Verify Email' },
  continue: { id: 'debit.success.continue', defaultMessage: 'Continue' },
  finish: { id: 'debit.success.finish', defaultMessage: 'Finish' },
  skipForNow: { id: 'debit.success.skipForNow', defaultMessage: 'Skip for now' },
});

export const errorMessages = defineMessages({
  title: { id: 'debit.error.title', defaultMessage: "We couldn't connect your new card" },
  description: {
    id: 'debit.error.description',
    defaultMessage: "Let's try again. Make sure the card matches the following criteria:",
  },
  descriptionOne: {
    id: 'debit.error.descriptionOne',
    defaultMessage:
      "It's a debit card. We don't accept credit, virtual, pre-paid and cards in foreign currencies",
  },
  descriptionTwo: {
    id: 'debit.error.descriptionTwo',
    defaultMessage: 'The card billing address matches the address registered with us',
  },
  descriptionThree: { id: 'debit.error.descriptionThree', defaultMessage: 'The card is in your name' },
  description306: {
    id: 'debit.error.description306',
    defaultMessage: 'We don’t accept this type of card. Please try another debit card.',
  },
  tryAgain: { id: 'debit.error.tryAgain', defaultMessage: 'Try Again' },
  skipForNow: { id: 'debit.error.skipForNow', defaultMessage: 'Skip for now' },
  liveChatTitle: {
    id: 'debit.error.liveChatTitle',
    defaultMessage: 'Seems like there is an issue on our side',
  },
  liveChatDescriptionOne: {
    id: 'debit.error.liveChatDescriptionOne',
    defaultMessage:
      'We might be able to help you manually. Please reach out in the live chat so we can assist you as fast as possible.',
  },
  liveChatDescriptionTwo: {
    id: 'debit.error.liveChatDescriptionTwo',
    defaultMessage: 'If you think you can resolve it by yourself, try again.',
  },
  liveChat: { id: 'debit.error.liveChat', defaultMessage: 'Live chat' },
});

export const linkedMessages = defineMessages<
  'myCards' | 'myDebitCard' | 'cardExpiresOnDate' | 'updateDebitCard' | 'addDebitCard' | 'noDebitCard'
>({
  myCards: { id: 'myCards.linkedCard.myCards', defaultMessage: 'My Cards' },
  myDebitCard: { id: 'myCards.linkedCard.myDebitCard', defaultMessage: 'Debit card details' },
  cardExpiresOnDate: { id: 'myCards.linkedCard.cardExpiresOnDate', defaultMessage: 'Exp: {date}' },
  updateDebitCard: { id: 'myCards.linkedCard.updateDebitCard', defaultMessage: 'Update Debit Card' },
  addDebitCard: { id: 'myCards.linkedCard.addDebitCard', defaultMessage: 'Add Debit Card' },
  noDebitCard: {
    id: 'myCards.linkedCard.noDebitCard',
    defaultMessage: 'You haven’t linked a debit card yet.',
  },
});

export const educationMessages = defineMessages<
  'title' | 'description' | 'payIn4' | 'payIn4Description' | 'payIn1' | 'payIn1Description' | 'addDebitCard'
>({
  title: { id: 'onboarding.debitCardEducation.title', defaultMessage: 'Add your Debit Card' },
  description: { id: 'onboarding.debitCardEducation.description', defaultMessage: 'Why do you need this?' },
  payIn4: { id: 'onboarding.debitCardEducation.payIn4', defaultMessage: 'Pay over 6 weeks' },
  payIn4Description: {
    id: 'onboarding.debitCardEducation.payIn4Description',
    defaultMessage:
      "You'll pay {upfrontPercent}% upfront and spread the remaining {splitPercent}% equally over 3 instalments.",
  },
  payIn1: { id: 'onboarding.debitCardEducation.payIn1', defaultMessage: 'Pay now' },
  payIn1Description: {
    id: 'onboarding.debitCardEducation.payIn1Description',
    defaultMessage: '100% is charged when you make a purchase.',
  },
  addDebitCard: { id: 'onboarding.debitCardEducation.addDebitCard', defaultMessage: 'Add Debit Card' },
});
