import { changed, forCustomer } from '../auth/forCustomer.ts';
import type { Customer } from '../customers/customer.ts';
import { data, json, refuse } from '../http/answers.ts';
import { filled, optional, readBody } from '../http/readBody.ts';
import { issue } from '../state.ts';

export const identityRoutes = forCustomer({
  /** The status inside the body tells a new applicant (200) from a known one (409). */
  'POST /customer-api/idv/mobile/applicant': (customer, { state, body, now }) => {
    readBody(body, {
      email: filled,
      first_name: optional(filled),
      last_name: optional(filled),
      dob: optional(filled),
    });
    const { identity, id } = customer;
    const answer = {
      token: issue(state, 'identity check'),
      workflowRunId: identity.byWorkflow ? `workflow-${id}` : undefined,
    };
    if (identity.applicant) {
      return json({ status: 409, data: { ...answer, externalId: identity.applicant.id } });
    }
    const applicant = { id: `applicant-${id}`, startedAt: now };
    const started: Customer = { ...customer, identity: { ...identity, applicant } };
    return changed(started, json({ status: 200, data: { ...answer, id: applicant.id } }));
  },

  'POST /customer-api/idv/submitCheck': (customer, { body }) => {
    const { applicantId } = readBody(body, { applicantId: filled, documentId: filled });
    const { refusesPhoto: isRefused = false, ...identity } = customer.identity;
    if (applicantId !== identity.applicant?.id)
      refuse(400, 'unknown-applicant', 'Please start the check again');
    const checked: Customer = { ...customer, identity: { ...identity, required: isRefused } };
    return changed(checked, data({ reportPassed: !isRefused }));
  },
});
