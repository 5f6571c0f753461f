import { defineMessages } from 'react-intl';

export const commonMessages = defineMessages({
  genericErrorMessage: { id: 'common.genericErrorMessage', defaultMessage: 'Oops, something went wrong' },
  fetchLoanAgreementVersionError: {
    id: 'fetchLoanAgreementVersionError',
    defaultMessage: 'An error occurred on the page, please pull down to refresh',
  },
  fetchRCAAgreementError: {
    id: 'fetchRCAAgreementError',
    defaultMessage: 'An error occurred on the page, please pull down to refresh',
  },
});
