import type { RequiredSignatures } from '../../state/spend/agreements/types.ts';
import { changed, forCustomer } from '../auth/forCustomer.ts';
import type { Customer } from '../customers/customer.ts';
import { Stage } from '../customers/stages.ts';
import { type Answer, done, json, pdf, refuse } from '../http/answers.ts';
import { filled, oneOf, readBody } from '../http/readBody.ts';
import type { Call } from '../http/routes.ts';
import { AGREEMENTS, hasSigned, writeAgreement } from './agreements.ts';
import { writePdf } from './writePdf.ts';

export const agreementRoutes = forCustomer({
  'GET /customer-api/v2/agreements/requires-signature': (customer) => json(listUnsigned(customer)),

  'GET /customer-api/agreement/signature/{type}/signed': (customer, { params }) =>
    json({ signed: hasSigned(customer, findAgreement(params.type).type) }),

  'GET /customer-api/agreement/{type}/latest': (_, { params }) => {
    const [majorVersion, minorVersion, patchVersion] = findAgreement(params.type)
      .version.split('.')
      .map(Number);
    return json({ majorVersion, minorVersion, patchVersion });
  },

  'GET /customer-api/agreement/uk-rca-instore-fees': (customer, call) => {
    const { version } = findAgreement('uk-rca-instore-fees');
    if (call.query.get('agreementVersion') !== version) {
      refuse(400, 'old-version', 'There is a newer version of this agreement');
    }
    return sendAgreement(customer, 'uk-rca-instore-fees', call);
  },

  'GET /customer-api/agreement/us-loan-agreement-in-app': (customer, call) =>
    sendAgreement(customer, 'us-loan-agreement', call),

  /** If the answer gets lost, the customer may sign again: the new signature replaces the first. */
  'PUT /customer-api/agreement/signature': (customer, { body }) => {
    const { agreementType, agreementVersion, signature } = readBody(body, {
      agreementType: oneOf(...Object.values(AGREEMENTS).map(({ type }) => type)),
      agreementVersion: filled,
      signature: filled,
      purchaseUnlockId: oneOf(null),
    });
    const others = customer.signatures.filter((each) => each.agreementType !== agreementType);
    const stage = customer.stage === Stage.SIGNATURE ? Stage.INTRODUCTION : customer.stage;
    const signatures = [...others, { agreementType, version: agreementVersion, name: signature }];
    return changed({ ...customer, stage, signatures }, done());
  },
});

function listUnsigned({ stage, firstName, lastName }: Customer): RequiredSignatures {
  const { type, version } = findAgreement('uk-rca-instore-fees');
  const query = `purchaseUnlockChannel=NONE&varboNow=false&agreementVersion=${version}`;
  const agreement = {
    agreementType: type,
    url: `/customer-api/agreement/uk-rca-instore-fees?${query}`,
    agreementSignatureType: type,
    agreementVersion: version,
  };
  return {
    agreements: stage === Stage.SIGNATURE ? [agreement] : [],
    customerFullName: `${firstName} ${lastName}`,
  };
}

function sendAgreement(customer: Customer, type: string, { query }: Call): Answer {
  readBody(Object.fromEntries(query), {
    purchaseUnlockChannel: oneOf('ONLINE', 'INSTORE', 'NONE'),
    varboNow: oneOf('true', 'false'),
  });
  return pdf(writePdf(writeAgreement(findAgreement(type), customer)));
}

function findAgreement(type = '') {
  return AGREEMENTS[type] ?? refuse(404, 'unknown-agreement', 'There is no such agreement');
}
