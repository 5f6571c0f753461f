import type { LookupAddress, LoqateRetrieveItem } from '@/state/signUp/types';

/** What a form holds of an address. */
export interface AddressFormValues {
  /** The field that leads to the address search. Its text is never used. */
  addressSearch: string;
  buildingNumber: string;
  street: string;
  city: string;
  /** A key of `USState`, or empty. */
  state: string;
  postcode: string;
  countryIsoNumber: string;
  /** The lookup's record of the address. Missing if the address was typed. */
  loqateAddress?: LookupAddress | LoqateRetrieveItem;
  country?: string;
}

export const noAddress: AddressFormValues = {
  addressSearch: '',
  buildingNumber: '',
  street: '',
  city: '',
  state: '',
  postcode: '',
  countryIsoNumber: '',
};

/** Whether an address was chosen: the registered one is shown, but not written into the form. */
export const hasAddress = ({ buildingNumber, street, city, postcode }: AddressFormValues) =>
  [buildingNumber, street, city, postcode].some((line) => line.trim() !== '');
