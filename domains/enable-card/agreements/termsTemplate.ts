import { settings } from '@/shared/config/settings';
import { termsPage } from './termsPage';

const { US_SUPPORT_PHONE, SUPPORT_EMAIL } = settings.app;

/** What US customers sign for auto billing, for one loan at a time. */
export const termsTemplate = termsPage({
  title: 'Auto Billing Terms and Conditions and Voluntary Authorization for Recurring Electronic Payments',
  opening:
    'In this authorization, “you” and “your” mean the customer who uses the Varbo app or website and chooses Auto Billing. “We”, “us” and “our” mean Vedad Edada Duve, Member FDIC, the lender of your loan, and Varbo, which services the loan on its behalf.',
  notice:
    'This authorization is voluntary. You can revoke it at any time, and your loan does not depend on it: you get the same loan on the same terms if you prefer to make each payment yourself.',
  sections: [
    [
      'Scope of this authorization.',
      'By switching on Auto Billing when you check out, you authorize us to collect the scheduled payments of that one loan from your debit card. You make this choice anew at each checkout. It stays in force for the loan until the loan is paid in full or you revoke the authorization. Once you have switched Auto Billing off for a loan, you cannot switch it on again for the same loan.',
    ],
    [
      'Estimated scheduled payments.',
      'Your loan agreement lists the estimated amount and the due date of each scheduled payment. Returns, refunds, payments that you make early and due dates that you move can change them. The Varbo app always shows the current amounts and dates.',
    ],
    [
      'Debit authorization.',
      'You authorize us to debit the debit card that you have linked to your Varbo account, or the bank account behind it, electronically for each scheduled payment on or shortly after its due date. If a due date falls on a weekend or a bank holiday, we may debit your card on the next business day. You confirm that the card is yours and that you may authorize debits from it.',
    ],
    [
      'Range of varying amounts.',
      'The amount of a debit can differ from the estimate in your loan agreement. You agree that we may debit any amount up to the updated amount of the instalment that is due, as the Varbo app shows it, without notifying you before each debit.',
    ],
    [
      'Bank account and debit card details.',
      'You agree to keep the details of your debit card up to date in the Varbo app. It can take up to 5 business days until a change takes effect. Until then we may still debit the card that was linked before.',
    ],
    [
      'Incorrect details, errors and reinitiated debits.',
      'If the details that you have given us are incorrect or incomplete, we may correct them with the help of your bank. If we debit a wrong amount by mistake, you authorize us to correct the error with a further debit or a credit. If a debit is returned unpaid, we may initiate it up to two more times. Your bank may charge you for a returned debit. You remain responsible for paying each instalment on time, also when a debit fails.',
    ],
    [
      'Revoking this authorization.',
      `You can revoke this authorization by switching off Auto Billing for the loan in the Varbo app, by calling us at ${US_SUPPORT_PHONE.DIGITS} (${US_SUPPORT_PHONE.LETTERS}) or by writing to ${SUPPORT_EMAIL.US}. We must hear from you at least three business days before the date of a debit to be able to stop it. One business day before the next debit the switch in the app becomes inactive; you can use it again when that debit has been made. Revoking this authorization does not change what you owe: you then make each remaining payment yourself.`,
    ],
  ],
});
