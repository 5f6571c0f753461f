import { defineMessages } from '@/i18n/defineMessages';

export const listMessages = defineMessages({
  active: { id: 'onboarding.openBankingConnectedAccounts.active', defaultMessage: 'Active' },
  inactive: { id: 'onboarding.openBankingConnectedAccounts.inactive', defaultMessage: 'Inactive' },
  currentAccount: {
    id: 'onboarding.openBankingConnectedAccounts.currentAccount',
    defaultMessage: 'Current account',
  },
  savingsAccount: {
    id: 'onboarding.openBankingConnectedAccounts.savingsAccount',
    defaultMessage: 'Savings account',
  },
  account: { id: 'onboarding.openBankingConnectedAccounts.account', defaultMessage: 'Account' },
  requiresAttention: {
    id: 'onboarding.openBankingConnectedAccounts.requiresAttention',
    defaultMessage: 'Requires attention',
  },
  expired: { id: 'onboarding.openBankingConnectedAccounts.expired', defaultMessage: 'Expired' },
  revoked: { id: 'onboarding.openBankingConnectedAccounts.revoked', defaultMessage: 'Revoked' },
  expiresIn: {
    id: 'onboarding.openBankingConnectedAccounts.expiresIn',
    defaultMessage: 'Expires in {days}',
  },
  expiredAgo: {
    id: 'onboarding.openBankingConnectedAccounts.expiredAgo',
    defaultMessage: 'Expired {days} ago',
  },
  days: { id: 'onboarding.openBankingConnectedAccounts.days', defaultMessage: '{days} days' },
  day: { id: 'onboarding.openBankingConnectedAccounts.day', defaultMessage: '{days} day' },
  connectNewAccount: {
    id: 'onboarding.openBankingConnectedAccounts.connectNewAccount',
    defaultMessage: 'Connect new account',
  },
});

export const accountMessages = defineMessages({
  currentAccount: {
    id: 'onboarding.openBankingConnectedAccount.currentAccount',
    defaultMessage: 'Current account',
  },
  savingsAccount: {
    id: 'onboarding.openBankingConnectedAccount.savingsAccount',
    defaultMessage: 'Savings account',
  },
  account: { id: 'onboarding.openBankingConnectedAccount.account', defaultMessage: 'Account' },
  sortCode: { id: 'onboarding.openBankingConnectedAccount.sortCode', defaultMessage: 'Sort code' },
  accountNumber: {
    id: 'onboarding.openBankingConnectedAccount.accountNumber',
    defaultMessage: 'Account number',
  },
  status: { id: 'onboarding.openBankingConnectedAccount.status', defaultMessage: 'Status' },
  connectedOn: { id: 'onboarding.openBankingConnectedAccount.connectedOn', defaultMessage: 'Connected on' },
  willExpireIn: {
    id: 'onboarding.openBankingConnectedAccount.willExpireIn',
    defaultMessage: 'Connection will expire in',
  },
  connectionExpired: {
    id: 'onboarding.openBankingConnectedAccount.connectionExpired',
    defaultMessage: 'Connection expired',
  },
  days: { id: 'onboarding.openBankingConnectedAccount.days', defaultMessage: '{days} days' },
  daysAgo: { id: 'onboarding.openBankingConnectedAccount.daysAgo', defaultMessage: '{days} days ago' },
  day: { id: 'onboarding.openBankingConnectedAccount.day', defaultMessage: '{days} day' },
  dayAgo: { id: 'onboarding.openBankingConnectedAccount.dayAgo', defaultMessage: '{days} day ago' },
  active: { id: 'onboarding.openBankingConnectedAccount.active', defaultMessage: 'Active' },
  expired: { id: 'onboarding.openBankingConnectedAccount.expired', defaultMessage: 'Expired' },
  inactive: { id: 'onboarding.openBankingConnectedAccount.inactive', defaultMessage: 'Inactive' },
  requiresAttention: {
    id: 'onboarding.openBankingConnectedAccount.requiresAttention',
    defaultMessage: 'Requires attention',
  },
  revoked: { id: 'onboarding.openBankingConnectedAccount.revoked', defaultMessage: 'Revoked' },
  aboutToExpireMessage: {
    id: 'onboarding.openBankingConnectedAccount.aboutToExpireMessage',
    defaultMessage:
      'Your access is about to expire. To comply with Open Banking regulations, access must be renewed every 90 days.',
  },
  expiredMessage: {
    id: 'onboarding.openBankingConnectedAccount.expiredMessage',
    defaultMessage:
      'Your access has expired. To comply with Open Banking regulations, access must be renewed every 90 days.',
  },
  renewAccess: { id: 'onboarding.openBankingConnectedAccount.renewAccess', defaultMessage: 'Renew access' },
  revokeConsent: {
    id: 'onboarding.openBankingConnectedAccount.revokeConsent',
    defaultMessage: 'Revoke consent',
  },
  accessRenewed: {
    id: 'onboarding.openBankingConnectedAccount.accessRenewed',
    defaultMessage: 'Access renewed',
  },
  accessRenewedDescription: {
    id: 'onboarding.openBankingConnectedAccount.accessRenewedDescription',
    defaultMessage: 'Your access is reconfirmed for another {expirationDays} days.',
  },
  revokeSingleTitle: {
    id: 'onboarding.openBankingConnectedAccount.revokeSingleTitle',
    defaultMessage: 'Are you sure?',
  },
  revokeSingleDescription: {
    id: 'onboarding.openBankingConnectedAccount.revokeSingleDescription',
    defaultMessage: 'If you revoke the connection, your Pay over 6 weeks limit might decrease.',
  },
  revokeMultipleTitle: {
    id: 'onboarding.openBankingConnectedAccount.revokeMultipleTitle',
    defaultMessage: 'Remove all {institutionName} accounts?',
  },
  revokeMultipleDescription: {
    id: 'onboarding.openBankingConnectedAccount.revokeMultipleDescription',
    defaultMessage:
      'All accounts from {institutionName} will be disconnected. If you revoke the connection, your Pay over 6 weeks limit might decrease.',
  },
  cancel: { id: 'onboarding.openBankingConnectedAccount.cancel', defaultMessage: 'Cancel' },
  proceed: { id: 'onboarding.openBankingConnectedAccount.proceed', defaultMessage: 'Proceed' },
  done: { id: 'onboarding.openBankingConnectedAccount.done', defaultMessage: 'Done' },
});
