import { CountryCode } from '@/shared/domain/country';
import { appCountrySelector } from '@/state/app/selectors';
import type { RootState } from '@/state/rootState';
import type { AgreementVersion } from './types';

export const rcaAgreementSelector = (state: RootState) => state.spend.rcaAgreement;

export const usLoanAgreementSelector = (state: RootState) => state.spend.usLoanAgreement;

export const hasSignedAnyRcaSelector = (state: RootState) => state.spend.customerHasSignedAnyRCA;

/** Whether the credit agreement for all purchases isn't signed yet. In the US each purchase has its own agreement. */
export const isRCAMissingSelector = (state: RootState) =>
  appCountrySelector(state) !== CountryCode.US && !hasSignedAnyRcaSelector(state);

export const selectLoanAgreementAccepted = (state: RootState) => state.spend.loanAgreementAccepted;

export const selectRCAAgreementLatestVersion = (state: RootState) =>
  versionText(state.spend.latestRCAAgreement);

export const selectLoanAgreementLatestVersion = (state: RootState) =>
  versionText(state.spend.latestLoanAgreement);

function versionText(version: AgreementVersion | null): string | undefined {
  return version ? `${version.majorVersion}.${version.minorVersion}.${version.patchVersion}` : undefined;
}
