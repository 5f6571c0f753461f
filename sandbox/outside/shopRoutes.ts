import { customerAt } from '../customers/customerAt.ts';
import { type Answer, html, json, refuse } from '../http/answers.ts';
import { filled, number, readBody } from '../http/readBody.ts';
import type { Call, Routes } from '../http/routes.ts';
import { page, paragraphs } from '../pages/page.ts';
import { findShop } from '../retailers/catalogue.ts';
import { describeShop } from '../retailers/describeShop.ts';
import { charge } from './till.ts';

/** The shops' own sites, where an unlocked card is used. */
export const shopRoutes: Routes = {
  'GET /site/shops/{id}': ({ params, origin }) => {
    const shop = findShop(Number(params.id)) ?? refuse(404, 'unknown-retailer', 'There is no such shop');
    const { logos } = describeShop(shop, origin);
    const buttons = [24, 60, 145.5].map(
      (price) => `<button onclick="buy(${price})">Buy for ${price.toFixed(2)}</button>`,
    );
    return html(
      page(
        `Welcome to ${shop.name}`,
        `<img class="picture" alt="" src="${logos.portrait}">
        ${paragraphs('Your Varbo card is ready at our checkout.')}
        <div class="actions" id="till">${buttons.join('')}</div>
        <script>
          async function buy(price) {
            const purchase = new URLSearchParams(location.search).get('purchase') ?? '';
            const body = JSON.stringify({ purchase, price });
            const headers = { 'content-type': 'application/json' };
            const answer = await fetch(location.pathname, { method: 'POST', headers, body });
            document.getElementById('till').textContent = (await answer.json()).message;
          }
        </script>`,
        shop.name,
      ),
    );
  },
  'POST /site/shops/{id}': sell,
};

/** Charges the customer's Varbo card. The reference of their unlock, in the page's address, says whose card it is. */
function sell(call: Call): Answer {
  const { purchase, price } = readBody(call.body, { purchase: filled, price: number });
  const found = Object.values(call.state.customers).find(({ unlock }) => unlock?.reference === purchase);
  const customer = found && customerAt(found, call.now);
  if (!customer?.unlock) return json({ message: 'Please unlock your card in the app first.' }, 402);
  const payment = { amount: Math.round(price * 100), retailerId: Number(call.params.id) };
  return charge(customer, payment, call);
}
