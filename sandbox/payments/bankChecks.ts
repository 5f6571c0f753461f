import type { ThreeDsResponse } from '../../state/spend/payNow/types.ts';
import type { Customer, DebitCard } from '../customers/customer.ts';
import { customerAt } from '../customers/customerAt.ts';
import { type Answer, html, json, refuse } from '../http/answers.ts';
import { flag, readBody } from '../http/readBody.ts';
import type { Call, Routes } from '../http/routes.ts';
import { page, paragraphs } from '../pages/page.ts';
import { findPurchase, replacePurchase } from '../purchases/findPurchase.ts';
import { pay } from '../purchases/purchase.ts';
import { type BankCheck, type BankTask, issue, type SandboxState } from '../state.ts';
import type { Time } from '../time.ts';
import type { Bank } from './testCards.ts';

/** Does what the bank has agreed to. */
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

/** The words with which the app is told how it went, in each of its two dialects. */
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

const STEPS: Partial<Record<Bank, Step>> = {
  asks: (check, origin) => ({ pageType: 'HTML', htmlData: drawQuestion(check, origin) }),
  'asks on its site': ({ id }, origin) => ({ pageType: 'URL', redirectUrl: `${origin}/bank/checks/${id}` }),
  'checks device': ({ id }) => ({
    pageType: 'HTML_HIDDEN',
    htmlData: page('Checking your device', ''),
    token: id,
  }),
};

/** The step that the bank wants to see before it agrees, if it wants one. */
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

/** A check ends the first time that it is answered. */
function endCheck(state: SandboxState, check?: BankCheck): BankCheck {
  if (!check) return refuse(404, 'unknown-check', 'This check is over');
  state.bankChecks = state.bankChecks.filter((each) => each !== check);
  return check;
}

/** The app tells that the bank has seen the customer's device. */
export function endDeviceCheck({ state, now }: Call, customer: Customer, id: string): Customer {
  const isThis = (check: BankCheck) =>
    check.id === id && check.customerId === customer.id && check.bank === 'checks device';
  return carryOut(customer, endCheck(state, state.bankChecks.find(isThis)).task, now);
}

/** The bank's own pages. */
export const bankCheckRoutes: Routes = {
  'GET /bank/checks/{id}': ({ state, params, origin }) => {
    const check = state.bankChecks.find(({ id }) => id === params.id);
    return html(check ? drawQuestion(check, origin) : page('This check is over', ''));
  },
  'POST /bank/checks/{id}': answerQuestion,
};

/** The work is done before the page tells the app: the app looks at once. */
function answerQuestion({ state, params, body, now }: Call): Answer {
  const { approved } = readBody(body, { approved: flag });
  const { customerId, task } = endCheck(
    state,
    state.bankChecks.find(({ id }) => id === params.id),
  );
  const customer = state.customers[customerId];
  const { success, failure } = outcomesOf(task);
  if (!customer || !approved) return json(failure);
  state.customers[customerId] = carryOut(customerAt(customer, now), task, now);
  return json(success);
}

function drawQuestion({ id, task }: BankCheck, origin: string): string {
  const question = 'card' in task ? 'Let Varbo use this card?' : 'Approve this payment to Varbo?';
  return page(
    question,
    `${paragraphs('Your bank wants to be sure that it is you.')}
    <div class="actions"><button onclick="answer(true)">Approve</button><button class="quiet" onclick="answer(false)">Refuse</button></div>
    <script>
      async function answer(approved) {
        const request = { method: 'POST', headers: { 'content-type': 'application/json' }, body: JSON.stringify({ approved }) };
        const outcome = await fetch('${origin}/bank/checks/${id}', request);
        window.postMessage(await outcome.text(), '*');
      }
    </script>`,
    'Your bank',
  );
}
