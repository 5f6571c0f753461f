import { put } from 'typed-redux-saga';
import { clearAuthHeaders, setBearer } from '@/api/bearer';
import { clearJournal, journal, told } from '@/platform/journal';
import { issueAccessToken } from '@/sandbox/auth/sessions';
import { timeOf } from '@/sandbox/time';
import { initMixpanel } from '@/services/analytics';
import { initDD } from '@/services/logging';
import type { CustomerSpend, DebitCard } from '@/shared/domain/customerRecords';
import * as navigation from '@/shared/navigation/navigation';
import { latest } from '@/shared/store/operations';
import { renewTokenRequest } from '@/state/auth/actions';
import {
  leaveCardForm,
  processCompleteChallenge,
  saveDebitCard,
  sendAddCardError,
  sendVerifyDevice,
} from '@/state/card/actions';
import { fetchDebitCardDetails, fetchDebitCardRelinkRequired } from '@/state/customer/actions';
import { signInAs } from '@/testing/sandboxAnswers';
import { startSagas } from '@/testing/startSagas';
import { answerVaultFromSandbox, cardRequest, typeCard } from '@/testing/vaultAnswers';
import { watchCustomerSagas } from '../customer/customerSagas';
import { watchLoggerSagas } from '../logger/loggerSagas';
import { watchCardSagas } from './cardSagas';

jest.mock('@/platform/flashMessage');

const SAVE = 'POST /customer-api/v2/cards/save';
const onForm = { key: 'form', name: 'AddDebitCard' };
const currentScreen = jest.spyOn(navigation, 'currentScreen');
const navigate = jest.spyOn(navigation, 'navigate').mockImplementation();

let takeCardAway = () => {};
const settle = () => new Promise((resolve) => setTimeout(resolve, 10));

/** Kate has no card. She types this one and sends it. */
function save(cardNumber: string, faults: object[] = []) {
  const { sandbox, session, state, answers } = signInAs('kate@varbo.example');
  answerVaultFromSandbox(sandbox);
  // The sandbox counts down each fault's `times`. A second try of the test needs the fault anew.
  sandbox.state.faults.push(...faults.map((fault) => ({ ...fault })));
  const renewToken = () =>
    latest(renewTokenRequest, function* () {
      setBearer(issueAccessToken(sandbox.state, session, timeOf(new Date())));
      yield* put(renewTokenRequest.success(undefined as never));
    });
  const customer = { customerSpend: { hasActivePaymentCard: false } as CustomerSpend };
  const given = { state: { ...state, customer }, answers };
  const app = startSagas([watchCardSagas, watchCustomerSagas, watchLoggerSagas, renewToken], given);
  takeCardAway = typeCard(cardNumber);
  app.dispatch(saveDebitCard.start(cardRequest));
  return { ...app, sandbox };
}

type App = ReturnType<typeof save>;

/** The card that the app knows of at the end. */
async function endOfSave(app: App) {
  await app.until(fetchDebitCardRelinkRequired.success);
  const { card, customer, globalLoader } = app.getState();
  expect(globalLoader.globalLoader).toBe(false);
  expect(card.challenge).toEqual({ html: '', url: '', visible: false });
  return { number: customer.debitCard?.cardNumber?.slice(-4), isAdded: card.cardSuccessfullyAdded };
}

/** What the team is warned of. */
const warnings = () => told('remoteLogging', 'warn');

beforeAll(() => initDD({ clientToken: 'token', environmentName: 'test', rumAppId: 'app' }));
beforeEach(() => {
  clearJournal();
  jest.clearAllMocks();
  currentScreen.mockReturnValue(onForm);
});
afterEach(() => {
  takeCardAway();
  clearAuthHeaders();
});

test.each([
  ['once the bank has accepted it', '4111111111111111', []],
  ['once the bank has checked the device', '4111111111111137', []],
  ['although the token had expired', '4111111111111111', [{ call: SAVE, expireTokens: true, times: 1 }]],
  [
    'although a gateway had refused the token in its own words',
    '4111111111111111',
    [{ call: SAVE, status: 401, body: { status: 'UNAUTHORIZED' }, times: 1 }],
  ],
  ['although the answer got lost', '4111111111111111', [{ call: SAVE, loseAnswer: true }]],
  [
    'although the answer to the device check got lost',
    '4111111111111137',
    [{ call: `${SAVE}/device-verify`, loseAnswer: true }],
  ],
])('a card is linked %s', async (_, cardNumber, faults) => {
  const app = save(cardNumber, faults);
  expect(await endOfSave(app)).toEqual({ number: cardNumber.slice(-4), isAdded: true });
  expect(navigate).not.toHaveBeenCalled();
  expect(warnings()).toEqual([]);
  expect(JSON.stringify([app.actions, app.getState(), journal])).not.toContain(cardNumber);
});

test.each([
  ['this kind of card is not accepted', '4111111111111152', [], { errorCode: '306' }],
  ['the back end fails', '4111111111111111', [{ call: SAVE, status: 500 }], undefined],
  [
    'the device check is refused',
    '4111111111111137',
    [{ call: `${SAVE}/device-verify`, status: 406, body: '' }],
    undefined,
  ],
])('nobody is told that their card was added when %s', async (_, cardNumber, faults, params) => {
  const app = save(cardNumber, faults);
  expect(await endOfSave(app)).toEqual({ number: undefined, isAdded: false });
  expect(navigate.mock.calls).toEqual([['AddDebitCardErrorScreen', params]]);
  expect(warnings()).toHaveLength(1);
});

test('the event of a failed device check says what failed', async () => {
  await initMixpanel(undefined, 'token');
  const body = { error: { displayMessage: 'Sorry' } };
  await endOfSave(save('4111111111111137', [{ call: `${SAVE}/device-verify`, status: 500, body }]));
  const error = 'Request failed with status code 500';
  expect(told('analytics', 'track')).toContainEqual([
    'add_debit_card_details_fingerprint_error',
    expect.objectContaining({ error }),
  ]);
});

test.each<[string, string, object[], isNamed: boolean]>([
  ['a replaced card is not shown', '4111111111111111', [], false],
  ['a card that may be replaced is not shown', '4111111111111111', [{ call: SAVE, loseAnswer: true }], false],
  ['the old card is still shown after a new one was refused', '4111111111111152', [], true],
])('while the linked card cannot be fetched, %s', async (_, number, faults, isNamed) => {
  const held = { cardNumber: '************9999' } as DebitCard;
  const app = save(number, [...faults, { call: 'GET /customer-api/card-detail', status: 500 }]);
  app.dispatch(fetchDebitCardDetails.success(held));
  await app.until(fetchDebitCardRelinkRequired.success);
  await settle();
  expect(app.getState().customer.debitCard).toEqual(isNamed ? held : undefined);
});

test('a refused field is named, and nothing is sent', async () => {
  const app = save('4111111111111112');
  const { payload } = await app.until(saveDebitCard.error);
  expect(payload).toMatchObject({ additionalData: { errors: { cardNumber: ['invalid'] } } });
  expect(fetch).not.toHaveBeenCalled();
  expect(app.getState().globalLoader.globalLoader).toBe(false);
});

describe('a card whose bank asks the customer', () => {
  const ASKING = '4111111111111178';

  async function openQuestion() {
    const app = save(ASKING);
    await app.until(sendVerifyDevice.success);
    await Promise.resolve();
    const { card, globalLoader } = app.getState();
    expect(card.challenge).toMatchObject({ html: expect.stringContaining('Approve'), visible: true });
    expect(globalLoader.globalLoader).toBe(false);
    const [check] = app.sandbox.state.bankChecks;
    const approve = () =>
      app.sandbox.handle({
        method: 'POST',
        url: `http://localhost/bank/checks/${check?.id}`,
        headers: { 'content-type': 'application/json' },
        body: JSON.stringify({ approved: true }),
      });
    return { app, approve };
  }

  test('is added once the bank’s page reports success, whatever it reports later', async () => {
    const { app, approve } = await openQuestion();
    await approve();
    app.dispatch(processCompleteChallenge({ status: 'Success' }));
    app.dispatch(processCompleteChallenge({ status: 'Failed' }));
    expect(await endOfSave(app)).toEqual({ number: '1178', isAdded: true });
    expect(navigate).not.toHaveBeenCalled();
  });

  test('is linked if the customer approved it before leaving the bank’s page', async () => {
    const { app, approve } = await openQuestion();
    app.dispatch(fetchDebitCardDetails.success({ cardNumber: '************9999' } as DebitCard));
    await approve();
    app.dispatch(leaveCardForm());
    expect(app.getState().customer.debitCard).toBeUndefined();
    expect(await endOfSave(app)).toEqual({ number: '1178', isAdded: false });
    expect(warnings()).toEqual([]);
  });

  test('is not added if the bank’s page reports a failure, and the team is warned', async () => {
    const { app } = await openQuestion();
    app.dispatch(processCompleteChallenge({ status: 'Failed' }));
    expect(await endOfSave(app)).toEqual({ number: undefined, isAdded: false });
    expect(warnings()).toEqual([
      ['Add debit card: challenge failed', expect.objectContaining({ status: 'Failed' })],
    ]);
  });

  test.each(['HTML', 'URL'])('leaves the form as it is if the page is missing (%s)', async (pageType) => {
    const app = save(ASKING, [
      { call: SAVE, status: 200, body: { status: 'PENDING', threeDs: { pageType } } },
    ]);
    await app.until(saveDebitCard.success);
    await settle();
    const { card, globalLoader } = app.getState();
    expect([card.challenge.visible, globalLoader.globalLoader]).toEqual([false, false]);
    expect(navigate).not.toHaveBeenCalled();
  });

  test.each([0, 1])(
    'leads to the error screen if the customer has left the form, after %d earlier failures',
    async (failures) => {
      currentScreen.mockReturnValue({ key: 'shop', name: 'Dashboard' });
      const app = save(ASKING);
      app.dispatch(sendAddCardError.success(failures));
      expect(await endOfSave(app)).toEqual({ number: undefined, isAdded: false });
      expect(navigate.mock.calls).toEqual([['AddDebitCardErrorScreen', undefined]]);
      // With more than one failure counted, the form would open its drawer on top of the error screen.
      expect(app.getState().card.addCardError).toBe(1);
    },
  );
});
