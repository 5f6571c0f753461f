import type { LookupAddress, LoqateRetrieveItem } from '@/state/signUp/types';

/** The fields of a form that asks for an address. */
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

/** Whether an address was chosen. Until then the fields are empty, even if the form shows the registered address. */
export const hasAddress = ({ buildingNumber, street, city, postcode }: AddressFormValues) =>
  [buildingNumber, street, city, postcode].some((line) => line.trim() !== '');
