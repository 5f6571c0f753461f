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

/** Makes a selector that finds the account with this key. Each call makes a new one, so a screen keeps its own. */
export const generateOpenBankingConnectedAccountSelector = (key: number) =>
  createSelector([openBankingStateSelector], ({ connectedAccounts: { active = [], inactive = [] } = {} }) =>
    [...active, ...inactive].find((account) => account.key === key),
  );

/** Makes a selector that counts the active accounts to which Varbo loses access if the consent is revoked. */
export const generateNumberOfAccountsForConsentSelector = (consentId: string | undefined) =>
  createSelector(
    [openBankingStateSelector],
    ({ connectedAccounts }) =>
      connectedAccounts?.active.filter((account) => account.consentId === consentId).length ?? 0,
  );
