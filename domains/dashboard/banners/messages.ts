import { defineMessages } from '@/i18n/defineMessages';

export const outstandingTasksMessages = defineMessages({
  almostThere: { id: 'dashboard.outstandingTasksBanner.almostThere', defaultMessage: 'Almost there' },
  needMoreInfo: {
    id: 'dashboard.outstandingTasksBanner.needMoreInfo',
    defaultMessage: 'We need a bit more info before you shop',
  },
  addNow: { id: 'dashboard.outstandingTasksBanner.addNow', defaultMessage: 'Add now' },
});

export const cardExpiryMessages = defineMessages({
  cardTitle: {
    id: 'components.expiredCardNotification.cardTitle',
    defaultMessage: 'Update your debit card',
  },
  cardMessageExpireSoon: {
    id: 'components.expiredCardNotification.cardMessageExpireSoon',
    defaultMessage: 'Your payment card expires soon',
  },
  cardMessageExpired: {
    id: 'components.expiredCardNotification.cardMessageExpired',
    defaultMessage: 'Payment card expired',
  },
  buttonText: { id: 'components.expiredCardNotification.buttonText', defaultMessage: 'Update' },
  dismiss: { id: 'components.expiredCardNotification.dismiss', defaultMessage: 'Dismiss' },
});

export const draBlockMessages = defineMessages({
  cardTitle: { id: 'components.draBlockCard.cardTitle', defaultMessage: 'Account on hold' },
  cardMessage: {
    id: 'components.draBlockCard.cardMessage',
    defaultMessage: 'Contact debt resolution agency.',
  },
  buttonText: { id: 'components.draBlockCard.buttonText', defaultMessage: 'More' },
});

export const addToWalletBannerMessages = defineMessages({
  unlockTapAndPay: {
    id: 'dashboard.addToWalletBanner.unlockTapAndPay',
    defaultMessage: 'Want to use Varbo in-store?',
  },
  addToWallet: {
    id: 'dashboard.addToWalletBanner.addToWallet',
    defaultMessage: 'Simply add Varbo to your digital wallet to tap and pay on the go.',
  },
  addNow: { id: 'dashboard.addToWalletBanner.addNow', defaultMessage: 'Add now' },
});

export const openBankingBannerMessages = defineMessages({
  unlockHigherSpending: {
    id: 'dashboard.openBankingBanner.unlockHigherSpending',
    defaultMessage: 'Want a higher credit limit?',
  },
  connectBankAccount: {
    id: 'dashboard.openBankingBanner.connectBankAccount',
    defaultMessage: 'Connect your bank account and we could increase your limit.',
  },
  linkNow: { id: 'dashboard.openBankingBanner.linkNow', defaultMessage: 'Try now' },
  dismiss: { id: 'dashboard.openBankingBanner.dismiss', defaultMessage: 'Dismiss' },
});

export const referAFriendBannerMessages = defineMessages<
  'cardTitle' | 'cardMessage' | 'buttonText' | 'dismiss'
>({
  cardTitle: { id: 'components.referAFriendBanner.cardTitle', defaultMessage: 'Refer a friend to Varbo' },
  cardMessage: {
    id: 'components.referAFriendBanner.cardMessage',
    defaultMessage: 'Earn {amount} in Varbo Rewards.',
  },
  buttonText: { id: 'components.referAFriendBanner.buttonText', defaultMessage: 'Refer' },
  dismiss: { id: 'components.referAFriendBanner.dismiss', defaultMessage: 'Dismiss' },
});
