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
import { useReturnWithAddress } from '../useReturnWithAddress';
import { cleanQuery } from './cleanQuery';

const PAUSE_IN_TYPING = 500;
const COMPLETE = 'Address';
const NOTHING: AddressFindAnswer = { items: [] };

/** Looks addresses up while the customer types, and ends once the chosen one is there. */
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
  // Whoever comes back finds the list again, which the next search has taken away.
  useEffect(() => {
    if (!query || !isFocused) return;
    const timer = setTimeout(() => find(), street ? 0 : PAUSE_IN_TYPING);
    return () => clearTimeout(timer);
  }, [query, isFocused, street]);

  // A screen that has been left may take its addresses away only now, and the list with them.
  const isListLost = isFocused && query !== '' && asked === query && !found && !isLoading && !hasFailed;
  useEffect(() => {
    if (isListLost) find();
  }, [isListLost]);

  const type = (typed: string) => {
    setText(typed);
    if (cleanQuery(typed) !== query) setStreet(undefined);
    if (!cleanQuery(typed)) dispatch(findAddressRequest.success(NOTHING));
  };

  const leave = useEffectEvent(() => {
    // An address that was held before doesn't close the search for another.
    if (!chosenId || !address?.countryIsoNumber) return;
    // The search can stay beneath the next screen, which may choose again.
    setChosenId('');
    setAsked('');
    setStreet(undefined);
    returnWithAddress();
  });
  useEffect(() => {
    if (isFocused && address) leave();
  }, [isFocused, address]);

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

  // Who isn't found has to learn it, or they would wait for a list that never comes.
  const hasSearch = query !== '' && (isLoading || items.length > 0 || asked === query);
  const search = hasSearch ? { items, isLoading, hasFailed } : undefined;
  return { search, type, choose, track };
}
