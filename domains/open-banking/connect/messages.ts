import { defineMessages } from '@/i18n/defineMessages';

export const connectMessages = defineMessages({
  title: { id: 'onboarding.openBankingConnectAccount.title', defaultMessage: 'Want a bigger balance?' },
  description: {
    id: 'onboarding.openBankingConnectAccount.description',
    defaultMessage:
      'By connecting Varbo to your bank account, we may be able to increase your credit limit. We’ll direct you to our trusted partner, Yapily, to authorise the connection and check your information securely.',
  },
  descriptionNewLine: {
    id: 'onboarding.openBankingConnectAccount.descriptionNewLine',
    defaultMessage: "This doesn't affect your credit score and you can opt out at any time.",
  },
  footnote: {
    id: 'onboarding.openBankingConnectAccount.footnote',
    defaultMessage: 'By proceeding, you consent to us accessing your account data.',
  },
  connectNow: { id: 'onboarding.openBankingConnectAccount.connectNow', defaultMessage: 'Connect now' },
});

export const selectMessages = defineMessages({
  title: { id: 'onboarding.openBankingSelectBank.title', defaultMessage: 'Select your bank' },
  searchPlaceholder: {
    id: 'onboarding.openBankingSelectBank.searchPlaceholder',
    defaultMessage: 'Search...',
  },
  termsAndConditions: {
    id: 'onboarding.openBankingSelectBank.termsAndConditions',
    defaultMessage:
      'By using the service, you agree to {termsAndConditionsLinkText} and {privacyPolicyLinkText}. Yapily will retrieve your account information and share it with Varbo. Read More.',
  },
  termsAndConditionsLinkText: {
    id: 'onboarding.openBankingSelectBank.termsAndConditionsLinkText',
    defaultMessage: 'Yapily’s Terms & Conditions',
  },
  privacyPolicyLinkText: {
    id: 'onboarding.openBankingSelectBank.privacyPolicyLinkText',
    defaultMessage: 'Privacy Policy',
  },
});

export const summaryMessages = defineMessages({
  trackingPageTitle: {
    id: 'onboarding.openBankingAccountRequestSummary.trackingPageTitle',
    defaultMessage: 'Yappily account request summary',
  },
  dataSharing: {
    id: 'onboarding.openBankingAccountRequestSummary.dataSharing',
    defaultMessage: 'Data Sharing',
  },
  dataSharingBody: {
    id: 'onboarding.openBankingAccountRequestSummary.dataSharingBody',
    defaultMessage:
      'Yapily Connect will retrieve your bank data based on your request and provide this information to Varbo.',
  },
  secureConnection: {
    id: 'onboarding.openBankingAccountRequestSummary.secureConnection',
    defaultMessage: 'Secure Connection',
  },
  secureConnectionBody: {
    id: 'onboarding.openBankingAccountRequestSummary.secureConnectionBody',
    defaultMessage:
      'Your data is retrieved securely, read-only and only for the duration that you agree to. You can withdraw your consent at any time.',
  },
  FCAAuthorisation: {
    id: 'onboarding.openBankingAccountRequestSummary.FCAAuthorisation',
    defaultMessage: 'FCA Authorisation',
  },
  FCAAuthorisationBody: {
    id: 'onboarding.openBankingAccountRequestSummary.FCAAuthorisationBody',
    defaultMessage:
      'Varbo is an agent of Yapily Connect Ltd. Yapily Connect Ltd is authorised and regulated by the Financial Conduct Authority under the Payment Service Regulations 2017 [827001] for the provision of Account Information and Payment Initiation services. In order to share your {param} data with Varbo, you will now be securely redirected to your bank to confirm your consent for Yapily Connect to read the following information:',
  },
  FCAAuthorisationIdentificationDetails: {
    id: 'onboarding.openBankingAccountRequestSummary.FCAAuthorisationIdentificationDetails',
    defaultMessage: 'Identification details',
  },
  FCAAuthorisationAccountDetails: {
    id: 'onboarding.openBankingAccountRequestSummary.FCAAuthorisationAccountDetails',
    defaultMessage: 'Account(s) details',
  },
  FCAAuthorisationBalances: {
    id: 'onboarding.openBankingAccountRequestSummary.FCAAuthorisationBalances',
    defaultMessage: 'Balances',
  },
  FCAAuthorisationTransactionStatements: {
    id: 'onboarding.openBankingAccountRequestSummary.FCAAuthorisationTransactionStatements',
    defaultMessage: 'Transaction Statements from the past 12 months (or more, if available)',
  },
  aboutTheAccess: {
    id: 'onboarding.openBankingAccountRequestSummary.aboutTheAccess',
    defaultMessage: 'About The Access',
  },
  aboutTheAccessBody: {
    id: 'onboarding.openBankingAccountRequestSummary.aboutTheAccessBody',
    defaultMessage:
      'Yapily Connect will use these details with Varbo solely for what you do in this app. This access is valid until {param}. You can cancel your consent at any time in your Varbo user settings or at your bank. This is not a one-off request: you will be asked for your consent again as older ones expire.',
  },
  next: { id: 'onboarding.openBankingAccountRequestSummary.next', defaultMessage: 'Next' },
  cancel: { id: 'onboarding.openBankingAccountRequestSummary.cancel', defaultMessage: 'Cancel' },
});
