import type { AgreementType } from '../../shared/domain/purchase.ts';
import { COUNTRIES } from '../countries.ts';
import type { Customer } from '../customers/customer.ts';
import { LOAN_NAMES, planOf } from '../customers/plans.ts';
import { type Pennies, toMajor } from '../money.ts';
import type { PdfDocument } from './writePdf.ts';

interface Agreement {
  type: AgreementType;
  version: string;
  title: string;
  sections: PdfDocument['sections'];
}

const PAYING = {
  heading: 'How you pay',
  paragraphs: [
    'You pay the first instalment when you buy. We collect the others from your debit card on the days shown in the app, and you can pay any of them earlier without a charge.',
    'We charge no interest and no late fees. A purchase fee, where there is one, is shown before you unlock your card.',
  ],
};

const TROUBLE = {
  heading: 'If you cannot pay',
  paragraphs: [
    'Tell us as soon as you can. You can move a payment by four days in the app once for every purchase. While a payment is overdue you cannot make new purchases.',
    'Missed payments can be reported to credit reference agencies, which can make it harder to borrow elsewhere.',
  ],
};

/** Each agreement by its name in the paths of the API. */
export const AGREEMENTS: Record<string, Agreement> = {
  'uk-rca-instore-fees': {
    type: 'UK_RCA_INSTORE_FEES',
    version: '1.4.0',
    title: 'Running-account credit agreement',
    sections: [
      {
        heading: 'What this agreement is',
        paragraphs: [
          'This agreement is between you and Varbo. It lets you spread the cost of purchases that you make with your Varbo card, up to your credit limit. It has no end date.',
          'We can change your credit limit. We tell you before we do, and you can ask for a lower one at any time.',
        ],
      },
      PAYING,
      TROUBLE,
      {
        heading: 'Your right to withdraw',
        paragraphs: [
          'You can withdraw within 14 days of signing, without giving a reason. You then repay what you have borrowed within 30 days.',
        ],
      },
    ],
  },
  'us-loan-agreement': {
    type: 'US_LOAN_AGREEMENT',
    version: '2.1.0',
    title: 'Loan agreement',
    sections: [
      {
        heading: 'Your promise to pay',
        paragraphs: [
          'Each purchase that you pay over time is a loan of its own. You promise to repay the amount financed in the instalments shown in the app.',
        ],
      },
      PAYING,
      TROUBLE,
    ],
  },
};

export const hasSigned = ({ signatures }: Customer, type: AgreementType): boolean =>
  signatures.some(({ agreementType }) => agreementType === type);

/** The agreement with this customer's own terms. */
export function writeAgreement({ title, version, sections }: Agreement, customer: Customer): PdfDocument {
  const { firstName, lastName, address, country, creditLimit, plan } = customer;
  const { loans, purchaseFee, down } = planOf(plan);
  const money = (amount: Pennies) =>
    new Intl.NumberFormat('en-GB', {
      style: 'currency',
      currency: COUNTRIES[country].currency,
      currencyDisplay: 'narrowSymbol',
    }).format(toMajor(amount));
  return {
    title,
    subtitle: `Version ${version}`,
    facts: [
      ['Customer', `${firstName} ${lastName}`],
      ['Address', `${address.addressLine1}, ${address.city}, ${address.postalCode}`],
      ['Credit limit', money(creditLimit)],
      ['Ways to pay', loans.map((loan) => LOAN_NAMES[loan]).join(', ')],
      ['First instalment', `${down * 100}% of the purchase`],
      ['Purchase fee', `up to ${money(purchaseFee)}`],
    ],
    sections,
  };
}
