import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { agreementsFlow } from '@/sagas/spend/agreementsFlow';
import { AgreementType } from '@/shared/domain/purchase';
import { beforeOnboarding } from '@/state/signUp/actions';
import { render } from '@/testing/render';
import { AgreementSignatureScreen } from './AgreementSignatureScreen';

jest.mock('@/platform/documents');
jest.mock('@/platform/pdf/PdfView');

const agreement = {
  agreementType: 'uk-rca-instore-fees',
  url: '/customer-api/agreement/uk-rca-instore-fees',
  agreementSignatureType: AgreementType.UK_RCA_INSTORE_FEES,
  agreementVersion: '1.4.0',
};
const SIGNATURE = 'PUT /customer-api/agreement/signature';
const signButton = () => screen.getByRole('button', { name: 'Sign and agree' });

/** Opens the screen as it is after the agreement's download has failed during the sign-up. */
const open = () =>
  render(<AgreementSignatureScreen />, {
    sagas: [agreementsFlow],
    state: {
      auth: { token: { accessToken: 'access-1', expiresAt: '2031-01-01T00:00:00Z' } },
      signUp: { agreements: { agreements: [agreement], customerFullName: 'Shea O’Neill' } },
      request: { 'SIGN_UP/FETCH_AGREEMENT': { status: 'ERROR' } },
    },
    answers: {
      'GET /gb.api-eu-ew1-prod./customer-api/agreement/uk-rca-instore-fees': { data: new ArrayBuffer(4) },
      [SIGNATURE]: { data: {} },
    },
  });

test('an agreement is signed once, and only when it can be read', async () => {
  const { user, requests, actions, dispatch, navigation } = await open();
  expect(signButton()).toBeDisabled();
  await user.press(screen.getByRole('button', { name: 'Try again' }));
  const pages = await screen.findByTestId('pdf');
  expect(signButton()).toBeDisabled();
  await fireEvent(pages, 'shown');
  await waitFor(() => expect(signButton()).toBeEnabled());
  await user.press(signButton());
  await waitFor(() => expect(actions).toContainEqual(beforeOnboarding.start()));
  expect(requests.at(1)?.body).toEqual({
    agreementType: 'UK_RCA_INSTORE_FEES',
    agreementVersion: '1.4.0',
    signature: "Shea O'Neill",
    purchaseUnlockId: null,
  });

  await waitFor(() => dispatch(beforeOnboarding.error()));
  await user.press(await screen.findByRole('button', { name: 'Try again' }));
  await waitFor(() => dispatch(beforeOnboarding.success()));
  await waitFor(() => expect(navigation.dispatch).toHaveBeenCalledTimes(1));
  expect(navigation.dispatch.mock.calls[0]?.[0]).toMatchObject({
    type: 'REPLACE',
    payload: { name: 'WhatsLeftOld' },
  });
  expect(requests.filter(({ method }) => method === 'PUT')).toHaveLength(1);
});
