import { settings } from '@/shared/config/settings';
import { termsPage } from './termsPage';

const { US_SUPPORT_PHONE, SUPPORT_EMAIL } = settings.app;
const PHONE = `${US_SUPPORT_PHONE.DIGITS} (${US_SUPPORT_PHONE.LETTERS})`;

/** What US customers sign for auto billing, for all loans to come. */
export const termsTemplateV2 = termsPage({
  title: 'Auto Billing Terms and Conditions and Voluntary Authorization for Recurring Electronic Payments',
  opening:
    'In this authorization, “you” and “your” mean the customer who uses the Varbo app or website and chooses Auto Billing. “We”, “us” and “our” mean Vedad Edada Duve, the lender of your loans, and Varbo, which services the loans on its behalf.',
  notice:
    'This authorization is voluntary. You can revoke it at any time, and no loan depends on it: you get the same loans on the same terms if you prefer to make each payment yourself.',
  sections: [
    [
      'Scope of this authorization.',
      'By switching on Auto Billing you authorize us to collect the scheduled payments of your loans from your debit card. You can do so for all future purchases at once, and for each existing purchase by itself.',
    ],
    [
      'Auto Billing for future purchases.',
      'The Auto Billing switch in the settings of the Varbo app holds for every loan that you take out while it is on. It stays on until you switch it off. Switching it off ends Auto Billing for the purchases that you make from then on.',
    ],
    [
      'Auto Billing for existing purchases.',
      'Each purchase has an Auto Billing switch of its own, under purchases and payments in the Varbo app. With it you can start or stop Auto Billing for that purchase alone, whatever you have chosen for future purchases.',
    ],
    [
      'Estimated scheduled payments.',
      'The loan agreement of each purchase lists the estimated amount and the due date of each scheduled payment. Returns, refunds, payments that you make early and due dates that you move can change them. The Varbo app always shows the current amounts and dates.',
    ],
    [
      'Debit authorization.',
      'You authorize us to debit the debit card that you have linked to your Varbo account, or the bank account behind it, electronically for each scheduled payment on or shortly after its due date. If a due date falls on a weekend or a bank holiday, we may debit your card on the next business day. You confirm that the card is yours and that you may authorize debits from it.',
    ],
    [
      'Range of varying amounts.',
      `The amount of a debit can differ from the estimate in your loan agreement. You have the right to be notified 10 days before a debit whose amount varies. To ask for these notices, call us at ${PHONE} or use the help chat in the Varbo app. Unless you ask for them, you agree that we only notify you of a debit that lies outside this range: from nothing up to 110% of the updated amount of the instalment that is due, as the Varbo app shows it.`,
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
      `You can revoke this authorization by switching off Auto Billing in the Varbo app, for future purchases or for a single one, by calling us at ${PHONE} or by writing to ${SUPPORT_EMAIL.US}. We must hear from you at least three business days before the date of a debit to be able to stop it. One business day before the next debit of a purchase its switch becomes inactive; you can use it again when that debit has been made. Revoking this authorization does not change what you owe: you then make each remaining payment yourself.`,
    ],
  ],
});
