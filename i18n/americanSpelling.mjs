/** The messages that Americans read in the British spelling too. All others are respelt for them. */
export const KEPT_BRITISH = [
  'components.declinePurchaseEntry.CLEAR_SETTLE',
  'components.declinePurchaseEntry.COLLECTION',
  'components.declinePurchaseEntry.COLLECTION_VC',
  'components.declinePurchaseEntry.DEBT_RESOLUTION_AGENCY',
  'components.declinePurchaseEntry.INSTALMENT_OVERDUE',
  'components.declinePurchaseEntry.OVERDUE_CHURNED',
  'components.upcomingPayments.emptyListText',
  'creditLimit.educationEcjLowerFeesSubtitle',
  'onboarding.openBankingAccountRequestSummary.FCAAuthorisationBody',
  'onboarding.openBankingConnectAccount.description',
];

const SPELLINGS = { nstalment: 'nstallment', uthorise: 'uthorize', icence: 'icense', ecognise: 'ecognize' };

/** Respells words that begin with "instalment", but not {firstInstalmentAmount}, which is the name of a value. */
const respell = (text) =>
  Object.entries(SPELLINGS).reduce(
    (result, [british, american]) => result.replace(RegExp(`(?<=\\b\\w)${british}`, 'g'), american),
    text,
  );

/** Gives the American spelling of the texts that need one, and leaves all others out. */
export const inAmericanSpelling = (texts) =>
  Object.fromEntries(
    Object.entries(texts)
      .map(([id, text]) => [id, respell(text)])
      .filter(([id, text]) => text !== texts[id] && !KEPT_BRITISH.includes(id)),
  );
