import { defineMessages } from '@/i18n/defineMessages';

export const snoozeUnlockedMessages = defineMessages({
  viewAgreement: {
    id: 'dashboard.snoozeUnlockedBottomSheet.viewAgreement',
    defaultMessage: 'View agreement',
  },
  maybeLater: { id: 'dashboard.snoozeUnlockedBottomSheet.maybeLater', defaultMessage: 'Maybe later' },
  unlockSnooze: {
    id: 'dashboard.snoozeUnlockedBottomSheet.unlockSnooze',
    defaultMessage: 'Need more time to pay? Introducing Snooze',
  },
  goodNews: {
    id: 'dashboard.snoozeUnlockedBottomSheet.goodNews',
    defaultMessage:
      "Good news. You can now snooze your payment due dates by four days. Here's how it works...",
  },
  snoozeForFree: {
    id: 'dashboard.snoozeUnlockedBottomSheet.snoozeForFree',
    defaultMessage: 'Snooze your second or third payment for free',
  },
  snoozeEverything: {
    id: 'dashboard.snoozeUnlockedBottomSheet.snoozeEverything',
    defaultMessage: 'Snooze everything or just your last payment for {feeAmount}.',
  },
  latePayments: {
    id: 'dashboard.snoozeUnlockedBottomSheet.latePayments',
    defaultMessage: 'Late payments could affect your credit score',
  },
  onePerLoan: {
    id: 'dashboard.snoozeUnlockedBottomSheet.onePerLoan',
    defaultMessage: 'You can only snooze once per purchase',
  },
  agreeRCA: {
    id: 'dashboard.snoozeUnlockedBottomSheet.agreeRCA',
    defaultMessage: 'View and sign the credit agreement to start snoozing.',
  },
  snoozeUnlocked: {
    id: 'dashboard.snoozeUnlockedBottomSheet.snoozeUnlocked',
    defaultMessage: 'Yes! You’ve unlocked Varbo Snooze',
  },
  readyToSnooze: {
    id: 'dashboard.snoozeUnlockedBottomSheet.readyToSnooze',
    defaultMessage: "You're ready to snooze",
  },
  gotIt: { id: 'dashboard.snoozeUnlockedBottomSheet.gotIt', defaultMessage: 'Got it' },
  missingPayments: {
    id: 'dashboard.snoozeUnlockedBottomSheet.missingPayments',
    defaultMessage:
      'Remember, missing payments could negatively affect your credit score, credit limit and your usage of Varbo.',
  },
});
