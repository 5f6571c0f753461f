import { customerAt } from '../customers/customerAt.ts';
import { type Answer, html, json } from '../http/answers.ts';
import { filled, readBody } from '../http/readBody.ts';
import type { Call, Routes } from '../http/routes.ts';
import { page, paragraphs } from '../pages/page.ts';
import { numberOf } from '../payments/cardRoutes.ts';
import { SHOPS } from '../retailers/catalogue.ts';
import { charge } from './till.ts';

/** The checkout of any shop: it knows a customer by nothing but the card number. */
export const checkoutRoutes: Routes = {
  'GET /site/checkout': () =>
    html(
      page(
        'Checkout',
        `${paragraphs('Pay with your Varbo card: copy its number in the app.')}
        <form id="checkout">
          <label>Shop <input name="shop" value="Corner Market" required></label>
          <label>Price <input name="price" type="number" min="0.01" step="0.01" value="60" required></label>
          <label>Card number <input name="cardNumber" inputmode="numeric" autocomplete="off" required></label>
          <button>Pay</button>
          <output></output>
        </form>
        <script>
          const form = document.getElementById('checkout');
          form.addEventListener('submit', async (event) => {
            event.preventDefault();
            const body = JSON.stringify(Object.fromEntries(new FormData(form)));
            const headers = { 'content-type': 'application/json' };
            const answer = await fetch(location.pathname, { method: 'POST', headers, body });
            form.querySelector('output').textContent = (await answer.json()).message;
          });
        </script>`,
        'Any shop',
      ),
    ),
  'POST /site/checkout': sell,
};

function sell(call: Call): Answer {
  const { shop, price, cardNumber } = readBody(call.body, {
    shop: filled,
    price: filled,
    cardNumber: filled,
  });
  const number = cardNumber.replace(/\D/g, '');
  const holder = Object.values(call.state.customers).find((customer) => numberOf(customer) === number);
  if (!holder) return json({ message: 'We don’t know this card number.' }, 402);
  const retailerId = SHOPS.find(({ name }) => name.toLowerCase() === shop.trim().toLowerCase())?.id;
  const payment = { amount: Math.round(Number(price) * 100), retailerId, retailerName: shop };
  return charge(customerAt(holder, call.now), payment, call);
}
