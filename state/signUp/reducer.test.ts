import type { UnknownAction } from '@reduxjs/toolkit';
import {
  clearAddressData,
  findAddressRequest,
  retrieveAddressRequest,
  setArkoseChallenge,
  setArkoseReset,
  setArkoseShouldMount,
  setArkoseToken,
  setManualAddressDetails,
  verifyAddressRequest,
} from './actions';
import { signUpReducer } from './reducer';

const initial = signUpReducer(undefined, { type: 'start' });
const stateAfter = (...actions: UnknownAction[]) => actions.reduce(signUpReducer, initial);

test('the token of a solved bot challenge is kept until the reset', () => {
  const solved = [setArkoseShouldMount(true), setArkoseChallenge(true), setArkoseToken('token')];
  expect(stateAfter(...solved)).toEqual({ ...initial, arkoseChallenge: true, arkoseToken: 'token' });
  expect(stateAfter(...solved, setArkoseReset())).toEqual(initial);
});

test('the answers of the address lookups do not replace each other, and are cleared together', () => {
  const found = { items: [{ id: '1', type: 'Address', text: '1 High Street', description: 'London' }] };
  const typed = { buildingNumber: '1', street: 'High Street', postcode: 'N1 1AA', city: 'London' };
  const state = stateAfter(
    findAddressRequest.success(found),
    retrieveAddressRequest.success({ label: '1 High Street' }),
    verifyAddressRequest.success([{ label: '2 High Street' }]),
    verifyAddressRequest.success(undefined),
    setManualAddressDetails(typed),
  );
  expect(state.address).toEqual({ find: found, retrieve: { label: '1 High Street' } });
  expect(signUpReducer(state, clearAddressData())).toEqual(initial);
});
