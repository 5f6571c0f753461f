import { CanceledError, isCancel } from 'axios';
import { call, put } from 'typed-redux-saga';
import { toApiError } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { TIME_LIMIT } from '@/api/timeLimit';
import { toast } from '@/shared/device/toast';
import { goBack } from '@/shared/navigation/navigation';
import { latest } from '@/shared/store/operations';
import {
  clearAddressData,
  findAddressByName,
  findAddressRequest,
  getAddressInfo,
  retrieveAddressRequest,
  setManualAddressDetails,
  verifyAddressRequest,
} from '@/state/signUp/actions';
import type { AddressFindAnswer, AddressToVerify, LookupAddress } from '@/state/signUp/types';
import { attempt } from '../attempt';
import { rememberScreen } from '../rememberScreen';
import { ADDRESS_NOT_FOUND, handleFindAddressByName, handleGetAddressInfo } from './addressLookupService';

const { FIND, RETRIEVE, VERIFY } = API_URI.ONBOARDING.ADDRESS;

export function* addressDetailsFlow() {
  yield* latest(findAddressRequest, handleFindAddress);
  yield* latest(retrieveAddressRequest, handleRetrieveAddress);
  yield* latest(verifyAddressRequest, handleVerifyAddress);
  yield* latest(findAddressByName, handleFindAddressByName);
  yield* latest(getAddressInfo, handleGetAddressInfo);
}

/**
 * Sends a request for the screen in front. If the customer leaves it, the request counts as cancelled: its answer would
 * otherwise turn up in the next form with an address.
 */
function* ask<T>(request: Promise<{ data: T }>) {
  const isStillThere = rememberScreen();
  yield* call(() => Promise.allSettled([request]));
  if (!isStillThere()) throw new CanceledError();
  return (yield* call(() => request)).data;
}

const handleFindAddress = attempt(
  findAddressRequest,
  function* (payload) {
    const params = { ...payload, countries: payload.origin, language: 'en', limit: 10 };
    const { items = [] } = yield* ask(client.post<Partial<AddressFindAnswer>>(FIND, undefined, { params }));
    yield* put(findAddressRequest.success({ items }));
  },
  (error, payload) => toApiError(error, { additionalData: { payload } }),
);

const handleRetrieveAddress = attempt(
  retrieveAddressRequest,
  function* ({ id }) {
    const address = yield* ask(client.get<LookupAddress>(RETRIEVE, { params: { id } }));
    if (Object.keys(address).length === 0) toast.error(ADDRESS_NOT_FOUND);
    yield* put(retrieveAddressRequest.success(address));
  },
  (error, { id }) => toApiError(error, { additionalData: { id } }),
);

/** Nobody is kept from signing up by an address that the back end doesn't know: it stays as it was typed. */
const handleVerifyAddress = attempt(
  verifyAddressRequest,
  function* ({ redirect = goBack, ...address }) {
    const goOnAsTyped = function* (state = address.state) {
      yield* keepTypedAddress({ ...address, state });
      redirect();
    };
    try {
      const answer = yield* ask(client.post<LookupAddress[] | null>(VERIFY, address, TIME_LIMIT));
      const suggestions = toSuggestions(Array.isArray(answer) ? answer : []);
      // With `takeFirstResult` the customer isn't asked, so only the same address counts: another may be a neighbour's.
      const isMeant = (found: LookupAddress) =>
        !address.takeFirstResult || wordsOf(found) === wordsOf(address);
      const first = suggestions.find(isMeant);
      if (!first) {
        // The back end doesn't store an applicant's US state, so it is taken from an address with the same postcode.
        const neighbour = suggestions.find((found) => zipOf(found) === zipOf(address));
        yield* goOnAsTyped(address.state || (neighbour?.state ?? ''));
        yield* put(verifyAddressRequest.success());
      } else if (address.takeFirstResult) {
        yield* put(verifyAddressRequest.success());
        yield* put(retrieveAddressRequest.success(first));
      } else {
        yield* put(verifyAddressRequest.success(suggestions));
      }
    } catch (error) {
      if (!isCancel(error)) yield* goOnAsTyped();
      throw error;
    }
  },
  (error, { redirect, ...address }) => toApiError(error, { additionalData: { payload: address } }),
);

/** American lookups add four digits to the postcode. */
const zipOf = ({ postalCode }: LookupAddress) => postalCode?.split('-')[0];

/** An address as one text, so that two can be compared even if their lines are split differently. */
const wordsOf = (address: LookupAddress) =>
  [address.addressLine1, address.addressLine2, address.city, zipOf(address)]
    .join(' ')
    .replace(/[\s,]+/g, ' ')
    .trim()
    .toLowerCase();

function toSuggestions(addresses: LookupAddress[]): LookupAddress[] {
  return addresses.flatMap((address) =>
    address.label ? [{ ...address, label: address.label.replaceAll(',', '\n') }] : [],
  );
}

function* keepTypedAddress({ addressLine1, addressLine2, postalCode, city, state }: AddressToVerify) {
  yield* put(clearAddressData());
  yield* put(
    setManualAddressDetails({
      buildingNumber: addressLine1,
      street: addressLine2,
      city,
      state,
      postcode: postalCode,
    }),
  );
}
