import { createSelector } from '@reduxjs/toolkit';
import { openBankingStateSelector } from '@/state/rootState';

export const openBankingLinkTokenSelector = createSelector(
  [openBankingStateSelector],
  ({ openBankingLinkToken }) => openBankingLinkToken,
);

export const openBankingConnectedAccountsSelector = createSelector(
  [openBankingStateSelector],
  ({ connectedAccounts }) => connectedAccounts,
);

/** Each call makes a selector of its own: a screen keeps the one it made. */
export const generateOpenBankingConnectedAccountSelector = (key: number) =>
  createSelector([openBankingStateSelector], ({ connectedAccounts: { active = [], inactive = [] } = {} }) =>
    [...active, ...inactive].find((account) => account.key === key),
  );

/** Counts the accounts in use that end together when the consent is revoked. */
export const generateNumberOfAccountsForConsentSelector = (consentId: string | undefined) =>
  createSelector(
    [openBankingStateSelector],
    ({ connectedAccounts }) =>
      connectedAccounts?.active.filter((account) => account.consentId === consentId).length ?? 0,
  );
