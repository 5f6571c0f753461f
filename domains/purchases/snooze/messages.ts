import { defineMessages } from '@/i18n/defineMessages';

export const snoozeSheetMessages = defineMessages({
  snoozeYourPayment: {
    id: 'paymentDetails.snoozeBottomSheet.snoozeYourPayment',
    defaultMessage: 'Snooze your payment',
  },
  snoozeNow: { id: 'paymentDetails.snoozeBottomSheet.snoozeNow', defaultMessage: 'Snooze now' },
  snoozeEverything: {
    id: 'paymentDetails.snoozeBottomSheet.snoozeEverything',
    defaultMessage: 'Snooze everything',
  },
  snoozeNextInstalment: {
    id: 'paymentDetails.snoozeBottomSheet.snoozeNextInstalment',
    defaultMessage: 'Snooze next instalment',
  },
  snoozeGotIt: { id: 'paymentDetails.snoozeBottomSheet.snoozeGotIt', defaultMessage: 'Got it' },
});

export const snoozeBodyMessages = defineMessages({
  snoozeWithoutFee: {
    id: 'paymentDetails.snoozeBottomSheetBody.snoozeWithoutFee',
    defaultMessage:
      "You're about to snooze your {count} payment by four days for free. Your new due date will be {date}.",
  },
  snoozeLastPayment: {
    id: 'paymentDetails.snoozeBottomSheetBody.snoozeLastPayment',
    defaultMessage: "You're about to snooze your final payment by four days for a {fee} fee.",
  },
  snoozeAllPayments: {
    id: 'paymentDetails.snoozeBottomSheetBody.snoozeAllPayments',
    defaultMessage: "You're about to snooze all remaining payments by four days for a {fee} fee.",
  },
  snoozeOncePerPurchase: {
    id: 'paymentDetails.snoozeBottomSheetBody.snoozeOncePerPurchase',
    defaultMessage: 'Remember, you can only Snooze once per purchase.',
  },
  newDueDate: {
    id: 'paymentDetails.snoozeBottomSheetBody.newDueDate',
    defaultMessage: 'Your new due date will be {date}.',
  },
  instalmentOrderFirst: {
    id: 'paymentDetails.snoozeBottomSheetBody.instalmentOrderFirst',
    defaultMessage: 'first',
  },
  instalmentOrderSecond: {
    id: 'paymentDetails.snoozeBottomSheetBody.instalmentOrderSecond',
    defaultMessage: 'second',
  },
  instalmentOrderThird: {
    id: 'paymentDetails.snoozeBottomSheetBody.instalmentOrderThird',
    defaultMessage: 'third',
  },
  instalmentOrderFourth: {
    id: 'paymentDetails.snoozeBottomSheetBody.instalmentOrderFourth',
    defaultMessage: 'fourth',
  },
  snoozeErrorTitle: {
    id: 'paymentDetails.snoozeBottomSheetBody.snoozeErrorTitle',
    defaultMessage: "We couldn't snooze your payment",
  },
  snoozeError: {
    id: 'paymentDetails.snoozeBottomSheetBody.snoozeError',
    defaultMessage:
      'Your Snooze fee payment has not gone through, and this payment has not been snoozed. Please try again or contact support.',
  },
  insufficientFundsError: {
    id: 'paymentDetails.snoozeBottomSheetBody.insufficientFundsError',
    defaultMessage:
      'Your Snooze fee payment has not gone through, and this payment has not been snoozed. Please check to make sure you have enough in your bank account and try again.',
  },
  genericErrorTitle: {
    id: 'paymentDetails.snoozeBottomSheetBody.genericErrorTitle',
    defaultMessage: 'Something went wrong',
  },
  genericErrorText: {
    id: 'paymentDetails.snoozeBottomSheetBody.genericErrorText',
    defaultMessage: 'Something went wrong with that request. Please try again or contact support.',
  },
  snoozeSuccessTitle: {
    id: 'paymentDetails.snoozeBottomSheetBody.snoozeSuccessTitle',
    defaultMessage: 'All sorted',
  },
  snoozeWithFeeSuccess: {
    id: 'paymentDetails.snoozeBottomSheetBody.snoozeWithFeeSuccess',
    defaultMessage: 'Payment of {amount} successful.',
  },
  snoozeWithoutFeeSuccess: {
    id: 'paymentDetails.snoozeBottomSheetBody.snoozeWithoutFeeSuccess',
    defaultMessage: 'Instalment successfully snoozed.',
  },
});

export const snoozeScreenMessages = defineMessages({
  goodNews: {
    id: 'settings.features.snooze.goodNews',
    defaultMessage:
      "Good news. You can now snooze your payment due dates by four days. Here's how it works...",
  },
  snoozeDescriptionBullet2: {
    id: 'settings.features.snooze.snoozeDescriptionBullet2',
    defaultMessage: 'Snooze your second or third payment for free',
  },
  snoozeDescriptionBullet3: {
    id: 'settings.features.snooze.snoozeDescriptionBullet3',
    defaultMessage: 'Snooze everything or just your last payment for {feeAmount}',
  },
  snoozeDescriptionBullet4: {
    id: 'settings.features.snooze.snoozeDescriptionBullet4',
    defaultMessage: 'Late payments could affect your credit score',
  },
  snoozeDescriptionBullet5: {
    id: 'settings.features.snooze.snoozeDescriptionBullet5',
    defaultMessage: 'You can only snooze once per purchase',
  },
  fineprintText: {
    id: 'settings.features.snooze.fineprintText',
    defaultMessage: 'View and agree to the credit agreement to unlock snooze.',
  },
  viewAgreement: { id: 'settings.features.snooze.viewAgreement', defaultMessage: 'View Agreement' },
});
