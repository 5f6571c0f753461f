import type { LoqateFindItem, LoqateRetrieveItem } from '../../state/signUp/types.ts';
import { exactJson, json, refuse } from '../http/answers.ts';
import { filled, optional, readBody, text } from '../http/readBody.ts';
import type { Routes } from '../http/routes.ts';
import { findAddresses, getAddress, suggestAddresses } from './addresses.ts';

const NOT_FOUND = { addressLine1: null, city: null, postalCode: null, countryIsoNumber: null };

/** Open to everybody: new customers look up their address before they are signed in. */
export const addressRoutes: Routes = {
  'POST /customer-api/address/find': ({ query }) =>
    json({
      items: findAddresses(query.get('origin') ?? '', query.get('text') ?? '', query.get('container') ?? ''),
    }),

  'GET /customer-api/address/retrieve': ({ query }) => json(getAddress(query.get('id') ?? '') ?? NOT_FOUND),

  'POST /customer-api/address/verify': ({ body }) => {
    const { addressLine1, addressLine2, postalCode } = readBody(body, {
      addressLine1: text,
      addressLine2: optional(text),
      city: text,
      state: text,
      postalCode: text,
      countryIso3: filled,
    });
    return json(suggestAddresses(`${addressLine1} ${addressLine2 ?? ''}`, postalCode));
  },
};

/** The address-lookup company's own API. It finds the same addresses, but names their fields differently. */
export const lookupRoutes: Routes = {
  'GET /address-lookup/Capture/Interactive/Find/v1.00/json3.ws': ({ query }) => {
    checkKey(query);
    const found = findAddresses(
      query.get('Origin') ?? '',
      query.get('Text') ?? '',
      query.get('Container') ?? '',
    );
    return exactJson<{ Items: LoqateFindItem[] }>({
      Items: found.map(({ id, type, text: line, description }) => ({
        Id: id,
        Type: type,
        Text: line,
        Description: description,
      })),
    });
  },

  'GET /address-lookup/Capture/Interactive/Retrieve/v1.00/json3.ws': ({ query }) => {
    checkKey(query);
    const address = getAddress(query.get('Id') ?? '');
    const item: LoqateRetrieveItem = address
      ? {
          SubBuilding: address.subBuilding ?? '',
          BuildingName: address.buildingName ?? '',
          BuildingNumber: address.buildingNumber ?? '',
          Street: address.street ?? '',
          City: address.city ?? '',
          PostalCode: address.postalCode ?? '',
          CountryIsoNumber: address.countryIsoNumber ?? '',
          Label: address.label ?? '',
        }
      : { Error: '1001' };
    return exactJson({ Items: [item] });
  },
};

function checkKey(query: URLSearchParams): void {
  if (!query.get('Key')) refuse(403, 'no-key', 'The address lookup needs a key');
}
