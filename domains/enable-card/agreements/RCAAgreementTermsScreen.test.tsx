import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { agreementsFlow } from '@/sagas/spend/agreementsFlow';
import { sendCustomerSignatureDetails } from '@/state/spend/agreements/actions';
import type { SpendState } from '@/state/spend/types';
import type { GivenAnswer, GivenAnswers } from '@/testing/backEndAnswers';
import { makeCustomerDetails } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { watchBackButton } from '@/testing/watchBackButton';
import { RCAAgreementTermsScreen } from './RCAAgreementTermsScreen';

jest.mock('@/platform/documents');
jest.mock('@/platform/pdf/PdfView');

const SIGNED = 'GET /customer-api/agreement/signature/uk-rca-instore-fees/signed';
const VERSION = 'GET /customer-api/agreement/uk-rca-instore-fees/latest';
const AGREEMENT = 'GET /gb.api-eu-ew1-prod./customer-api/agreement/uk-rca-instore-fees';
const SIGNATURE = 'PUT /customer-api/agreement/signature';
const version = { majorVersion: 1, minorVersion: 4, patchVersion: 0 };

/** Answers each request with the next of the given answers. The last one is repeated. */
const inTurn =
  (...given: GivenAnswer[]) =>
  () =>
    (given.length > 1 ? given.shift() : given[0]) ?? {};

interface Given {
  answers?: GivenAnswers;
  spend?: Partial<SpendState>;
  params?: { runWhenDone?: (isSigned: boolean) => void };
}

async function open({ answers, spend, params }: Given = {}) {
  const app = await render(<RCAAgreementTermsScreen />, {
    sagas: [agreementsFlow],
    params,
    state: {
      auth: { token: { accessToken: 'access-1', expiresAt: '2031-01-01T00:00:00Z' } },
      customer: { customerDetails: makeCustomerDetails({ firstName: 'Shea', lastName: 'O’Neill' }) },
      spend,
    },
    answers: {
      [VERSION]: { data: version },
      [AGREEMENT]: { data: new ArrayBuffer(4) },
      [SIGNATURE]: { data: {} },
      [SIGNED]: { data: { signed: false } },
      ...answers,
    },
  });
  const press = (name: string) => app.user.press(screen.getByRole('button', { name }));
  return {
    ...app,
    /** Lets the viewer report that it shows the agreement, or that it can't. */
    draw: async (outcome: 'shown' | 'broken' = 'shown') => {
      await fireEvent(await screen.findByTestId('pdf'), outcome);
      await act(async () => jest.advanceTimersByTime(500));
    },
    sign: () => press('Sign and agree'),
    tryAgain: async () => app.user.press(await screen.findByRole('button', { name: 'Try again' })),
    turnBack: () => press('Back'),
    calls: () => app.requests.map(({ method, path }) => `${method} ${path}`),
  };
}

beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
afterEach(() => jest.useRealTimers());

const signButton = () => screen.getByRole('button', { name: 'Sign and agree' });

test('only an agreement that is on the screen can be signed', async () => {
  const runWhenDone = jest.fn();
  const { draw, sign, requests } = await open({ params: { runWhenDone } });
  await screen.findByTestId('pdf');
  const query = { purchaseUnlockChannel: 'ONLINE', varboNow: 'false', agreementVersion: '1.4.0' };
  expect(requests.map((request) => request.query)).toEqual([{}, query]);
  expect(signButton()).toBeDisabled();

  await draw();
  await sign();
  await waitFor(() => expect(runWhenDone.mock.calls).toEqual([[true]]));
  expect(signButton()).toBeDisabled();
  expect(requests[2]?.body).toEqual({
    agreementType: 'UK_RCA_INSTORE_FEES',
    agreementVersion: '1.4.0',
    signature: "Shea O'Neill",
    purchaseUnlockId: null,
  });
});

test('an agreement that fails to load or to show can be fetched again, with its version', async () => {
  const { draw, tryAgain, calls } = await open({
    answers: {
      [VERSION]: inTurn({ status: 500 }, { data: version }),
      [AGREEMENT]: inTurn({ status: 400 }, { data: new ArrayBuffer(4) }),
    },
  });
  await tryAgain();
  await tryAgain();
  await draw();
  await draw('broken');
  expect(signButton()).toBeDisabled();
  await tryAgain();
  await draw();
  expect(signButton()).toBeEnabled();
  expect(calls()).toEqual([VERSION, VERSION, AGREEMENT, VERSION, AGREEMENT, VERSION, AGREEMENT]);
});

test('if the signature cannot be sent, the customer can sign again', async () => {
  const runWhenDone = jest.fn();
  const { draw, sign } = await open({
    answers: { [SIGNATURE]: inTurn({ status: 500 }, { data: {} }) },
    params: { runWhenDone },
  });
  await draw();
  await sign();
  await waitFor(() => expect(signButton()).toBeEnabled());
  expect(runWhenDone).not.toHaveBeenCalled();
  await sign();
  await waitFor(() => expect(runWhenDone.mock.calls).toEqual([[true]]));
});

test.each([
  ['Anne-Marie O’Neill Jr.', 'taken'],
  ['Seán', 'refused'],
  ['Sam 2', 'refused'],
  [' - ', 'refused'],
  ['', 'missing'],
])('the signature "%s" is %s', async (signature, outcome) => {
  const { draw } = await open();
  await draw();
  await fireEvent.changeText(screen.getByLabelText('Sign name here'), signature);
  expect(screen.queryAllByText('Please enter only letters, hyphens and full-stops')).toHaveLength(
    outcome === 'refused' ? 1 : 0,
  );
  if (outcome === 'taken') expect(signButton()).toBeEnabled();
  else expect(signButton()).toBeDisabled();
});

test.each(['the header', 'the device'])('going back by %s reports "not signed" only once', async (by) => {
  const runWhenDone = jest.fn();
  const pressBack = watchBackButton();
  const { turnBack, navigation } = await open({ params: { runWhenDone } });
  const turn = by === 'the device' ? pressBack : turnBack;
  await turn();
  await turn();
  expect(runWhenDone.mock.calls).toEqual([[false]]);
  expect(navigation.goBack).not.toHaveBeenCalled();
});

test('while another screen covers the agreement, it neither closes nor reports that it is signed', async () => {
  const runWhenDone = jest.fn();
  const pressBack = watchBackButton();
  const { draw, sign, leave, comeBack, until } = await open({ params: { runWhenDone } });
  await draw();
  await leave();
  await sign();
  await act(() => until(sendCustomerSignatureDetails.success));
  expect(await pressBack()).toBe(false);
  expect(runWhenDone).not.toHaveBeenCalled();
  await comeBack();
  expect(runWhenDone.mock.calls).toEqual([[true]]);
});

test('if nobody waits for the outcome, the screen closes by itself', async () => {
  const { navigation } = await open({ spend: { customerHasSignedAnyRCA: true } });
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});
