import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { useLoading, useRequestState } from '@/shared/store/useRequestState';
import { useCountry } from '@/state/app/useCountry';
import { findAddressRequest, retrieveAddressRequest } from '@/state/signUp/actions';
import { signUpAddressFindSelector, signUpAddressRetrieveSelector } from '@/state/signUp/selectors';
import type { AddressCandidate, AddressFindAnswer, AddressQuery } from '@/state/signUp/types';
import { useLoaderShown } from '@/ui/hooks/useLoaderShown';
import { useWhen } from '@/ui/hooks/useWhen';
import { useReturnWithAddress } from '../useReturnWithAddress';
import { cleanQuery } from './cleanQuery';

const PAUSE_IN_TYPING = 500;
const COMPLETE = 'Address';
const NOTHING: AddressFindAnswer = { items: [] };

/** Looks addresses up while the customer types, and leaves the address screens once the chosen one is loaded. */
export function useAddressSearch() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const { domain, sub_feature } = useRouteParams<'AddressSearchPage'>();
  const returnWithAddress = useReturnWithAddress();
  const { alphaCode: origin } = useCountry();
  const found = useSelector(signUpAddressFindSelector);
  const { items } = found ?? NOTHING;
  const address = useSelector(signUpAddressRetrieveSelector);
  const isLoading = useLoading(findAddressRequest.loadingKey, retrieveAddressRequest.loadingKey);
  const isLoaderShown = useLoaderShown(isLoading);
  const { error: hasFailed } = useRequestState(findAddressRequest.loadingKey);
  const [text, setText] = useState('');
  const [asked, setAsked] = useState('');
  const [chosenId, setChosenId] = useState('');
  const query = cleanQuery(text);
  /** The chosen street, whose homes are listed until something else is typed. */
  const [street, setStreet] = useState<Pick<AddressQuery, 'text' | 'container'>>();

  const find = useEffectEvent(() => {
    setAsked(query);
    dispatch(findAddressRequest.start({ origin, ...(street ?? { text: query, container: '' }) }));
  });
  // Searches again when the customer comes back: another address search may have replaced the list meanwhile.
  useEffect(() => {
    if (!query || !isFocused) return;
    const timer = setTimeout(() => find(), street ? 0 : PAUSE_IN_TYPING);
    return () => clearTimeout(timer);
  }, [query, isFocused, street]);

  // A form that closes after the search has begun clears this list from the store. The list is then fetched again.
  const isListLost = isFocused && query !== '' && asked === query && !found && !isLoading && !hasFailed;
  useEffect(() => {
    if (isListLost) find();
  }, [isListLost]);

  const type = (typed: string) => {
    setText(typed);
    if (cleanQuery(typed) !== query) setStreet(undefined);
    if (!cleanQuery(typed)) dispatch(findAddressRequest.success(NOTHING));
  };

  useWhen(isFocused && address, () => {
    // Only an address that was chosen here ends the search, not one that the store already held. If the chosen one
    // couldn't be found, it is empty.
    if (!chosenId || !Object.values(address ?? {}).some(Boolean)) return;
    // The search may stay open beneath the next screen. A customer who comes back can choose again.
    setChosenId('');
    setAsked('');
    setStreet(undefined);
    returnWithAddress();
  });

  const track = (event: string, values_selected: string) =>
    mixpanelTrack(event, {
      event_type: 'option_select',
      option_type: 'single',
      option_ui_type: 'drop_down',
      screen_name: 'address_lookup',
      values_selected,
      domain,
      sub_feature,
    });

  const choose = ({ id, type: kind, text: name }: AddressCandidate) => {
    if (kind === COMPLETE) {
      setChosenId(id);
      dispatch(retrieveAddressRequest.start({ id }));
      track('address_lookup_select_address', id);
      return;
    }
    setStreet({ text: name, container: id });
    track('address_lookup_select_address_bucket', id);
  };

  // The result is shown even if it is empty, or the customer would wait for a list that never comes.
  const hasSearch = query !== '' && (isLoading || items.length > 0 || asked === query);
  const search = hasSearch ? { items, isLoading: isLoaderShown, hasFailed } : undefined;
  return { search, type, choose, track };
}
