import type { ThreeDsResponse } from '../../state/spend/payNow/types.ts';
import { changed } from '../auth/forCustomer.ts';
import type { Customer, DebitCard } from '../customers/customer.ts';
import { customerAt } from '../customers/customerAt.ts';
import { type Answer, html, json, refuse } from '../http/answers.ts';
import { flag, readBody } from '../http/readBody.ts';
import type { Call, Routes } from '../http/routes.ts';
import { page, paragraphs } from '../pages/page.ts';
import { findPurchase, replacePurchase } from '../purchases/findPurchase.ts';
import { pay } from '../purchases/purchase.ts';
import { type BankCheck, type BankTask, issue } from '../state.ts';
import type { Time } from '../time.ts';
import type { Bank } from './testCards.ts';

/** Takes the payments or links the card, once the bank has agreed. */
export function carryOut(customer: Customer, task: BankTask, now: Time): Customer {
  if ('card' in task) return linkCard(customer, task.card);
  return task.payments.reduce(
    (payer, { purchaseId, amount }) =>
      replacePurchase(payer, pay(findPurchase(payer, purchaseId), amount, now)),
    customer,
  );
}

const linkCard = (customer: Customer, debitCard: DebitCard): Customer => ({
  ...customer,
  debitCard,
  cardDelinked: false,
});

/** How the app is told what the bank has decided. It expects other words for a card than for payments. */
export const OUTCOMES = {
  card: {
    success: { status: 'Success', message: 'Your card is linked' },
    failure: { status: 'Failed', message: 'Your bank did not approve this card' },
  },
  payments: {
    success: { status: 'CREATED', title: 'All sorted', message: 'Your payment has been taken' },
    failure: {
      status: 'DECLINED',
      title: 'Payment declined',
      message: 'Your bank did not approve this payment',
    },
  },
};

const outcomesOf = (task: BankTask) => OUTCOMES['card' in task ? 'card' : 'payments'];

type Step = (check: BankCheck, origin: string) => NonNullable<ThreeDsResponse['threeDs']>;

const checkDevice: Step = ({ id }) => ({
  pageType: 'HTML_HIDDEN',
  htmlData: page('Checking your device', ''),
  token: id,
});

const STEPS: Partial<Record<Bank, Step>> = {
  asks: (check, origin) => ({ pageType: 'HTML', htmlData: drawQuestion(check, origin) }),
  'asks on its site': ({ id }, origin) => ({ pageType: 'URL', redirectUrl: `${origin}/bank/checks/${id}` }),
  'checks device': checkDevice,
  'checks device and asks': checkDevice,
};

/** Gives the bank's question or device check. Undefined if the bank wants neither. */
export function askBank(customer: Customer, bank: Bank, task: BankTask, { state, origin }: Call) {
  const step = STEPS[bank];
  if (!step) return;
  const check = { id: issue(state, 'bank check'), customerId: customer.id, bank, task };
  state.bankChecks.push(check);
  return {
    status: 'PENDING',
    saleReference: check.id,
    threeDs: step(check, origin),
  } satisfies ThreeDsResponse;
}

/** The app reports that the device check is done. The bank then agrees, or asks the customer after all. */
export function endDeviceCheck(call: Call, customer: Customer, id: string, agreed: ThreeDsResponse) {
  const { state, now } = call;
  const check = state.bankChecks.find((each) => each.id === id && each.customerId === customer.id);
  if (!check || STEPS[check.bank] !== checkDevice) return refuse(404, 'unknown-check', 'This check is over');
  state.bankChecks = state.bankChecks.filter((each) => each !== check);
  if (check.bank === 'checks device and asks') return json(askBank(customer, 'asks', check.task, call));
  return changed(carryOut(customer, check.task, now), json(agreed));
}

/** The bank's own pages. */
export const bankCheckRoutes: Routes = {
  'GET /bank/checks/{id}': ({ state, params, origin }) => {
    const check = state.bankChecks.find(({ id }) => id === params.id);
    return html(check ? drawQuestion(check, origin) : page('This check is over', ''));
  },
  'POST /bank/checks/{id}': answerQuestion,
};

/**
 * Takes the payment or links the card before it responds, since the app then looks for the result at once. Only the
 * customer's first answer counts. If the outcome gets lost, the page can send the answer again and gets the same one.
 */
function answerQuestion({ state, params, body, now }: Call): Answer {
  const { approved } = readBody(body, { approved: flag });
  const check = state.bankChecks.find(({ id }) => id === params.id);
  const customer = check && state.customers[check.customerId];
  if (!check || !customer) return refuse(404, 'unknown-check', 'This check is over');
  if (check.approved === undefined && approved) {
    state.customers[customer.id] = carryOut(customerAt(customer, now), check.task, now);
  }
  check.approved ??= approved;
  return json(outcomesOf(check.task)[check.approved ? 'success' : 'failure']);
}

function drawQuestion({ id, task, approved }: BankCheck, origin: string): string {
  const question = 'card' in task ? 'Let Varbo use this card?' : 'Approve this payment to Varbo?';
  return page(
    question,
    `${paragraphs('Your bank wants to be sure that it is you.')}
    <div class="actions"><button onclick="answer(true)">Approve</button><button class="quiet" onclick="answer(false)">Refuse</button></div>
    <p role="alert" id="trouble"></p>
    <script>
      async function answer(approved) {
        const request = { method: 'POST', headers: { 'content-type': 'application/json' }, body: JSON.stringify({ approved }) };
        try {
          const outcome = await fetch('${origin}/bank/checks/${id}', request);
          if (!outcome.ok) throw new Error(outcome.status);
          window.postMessage(await outcome.text(), '*');
        } catch {
          document.getElementById('trouble').textContent = 'That did not work. Please try again.';
        }
      }
      ${approved === undefined ? '' : `answer(${approved});`}
    </script>`,
    'Your bank',
  );
}
