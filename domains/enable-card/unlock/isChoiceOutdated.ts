import { AgreementType } from '@/shared/domain/purchase';
import type { RootState } from '@/state/rootState';
import { isRCASignRequiredSelector } from '@/state/spend/agreements/isRCASignRequiredSelector';
import { selectLoanAgreementLatestVersion } from '@/state/spend/agreements/selectors';
import type { AgreementSignature } from '@/state/spend/agreements/types';
import { isChoiceOfferedSelector } from '@/state/spend/products/selectors';

/** Whether the customer has to choose anew how to pay, or to sign a newer agreement than those in `signatures`. */
export function isChoiceOutdated(state: RootState, signatures: AgreementSignature[]): boolean {
  const isLoanOutdated = signatures.some(
    ({ agreementType, version }) =>
      agreementType === AgreementType.US_LOAN_AGREEMENT &&
      version !== selectLoanAgreementLatestVersion(state),
  );
  return !isChoiceOfferedSelector(state) || isRCASignRequiredSelector(state) || isLoanOutdated;
}
