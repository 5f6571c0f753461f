import { defineMessages } from './defineMessages';

export const commonMessages = defineMessages({
  genericErrorMessage: { id: 'common.genericErrorMessage', defaultMessage: 'Oops, something went wrong' },
  noConnection: {
    id: 'common.noConnection',
    defaultMessage: "We can't reach Varbo. Please check your connection and try again.",
  },
  tryAgain: { id: 'common.tryAgain', defaultMessage: 'Try again' },
  fetchLoanAgreementVersionError: {
    id: 'fetchLoanAgreementVersionError',
    defaultMessage: 'An error occurred on the page, please pull down to refresh',
  },
  fetchRCAAgreementError: {
    id: 'fetchRCAAgreementError',
    defaultMessage: 'An error occurred on the page, please pull down to refresh',
  },
});
