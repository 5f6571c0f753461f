import type { Customer } from '../customers/customer.ts';
import { type Answer, json } from '../http/answers.ts';
import type { Call } from '../http/routes.ts';
import { type CardPayment, payWithCard } from '../purchases/cardPayment.ts';

/** Charges a Varbo card, and says how that went. */
export function charge(customer: Customer, payment: CardPayment, { state, now }: Call): Answer {
  const payer = payWithCard(customer, payment, now);
  state.customers[customer.id] = payer;
  const isPaid = payer.purchases.length > customer.purchases.length;
  return json({ message: isPaid ? 'Thank you! Your order is on its way.' : 'Your card was declined.' });
}
