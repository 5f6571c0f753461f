import { StackActions, useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useForm } from 'react-hook-form';
import type { TextInputInstance } from 'react-native';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { TextInput } from '@/ui/forms/TextInput';
import { useFocusOnceShown } from '@/ui/forms/useFocusOnceShown';
import { useAnimatedKeyboardOffset } from '@/ui/hooks/useAnimatedKeyboardOffset';
import { AnimatedScreenBox } from '@/ui/layout/AnimatedScreenBox';
import { Box } from '@/ui/layout/Box';
import { messages } from '../messages';
import { ScreenTitle } from '../ScreenTitle';
import { Candidates } from './Candidates';
import { useAddressSearch } from './useAddressSearch';

/** Finds an address while it is typed. */
export function AddressSearchScreen() {
  const { dispatch } = useNavigation();
  const params = useRouteParams<'AddressSearchPage'>();
  const field = useRef<TextInputInstance>(null);
  const { control } = useForm({ defaultValues: { addressSearch: '' } });
  const { search, type, choose, track } = useAddressSearch();
  const paddingBottom = useAnimatedKeyboardOffset({ insetBottomEnabled: true });
  useFocusOnceShown(field);

  const enterManually = () => {
    track('address_lookup_select_address', 'Enter address manually');
    dispatch(StackActions.replace(RouteNames.ADDRESS_MANUAL, params));
  };

  return (
    <AnimatedScreenBox colorMode="light" expanded style={{ paddingBottom }}>
      <Box expanded ph="m" pt="m">
        <ScreenTitle title={messages.searchTitle} testID="address-search-title" />
        <TextInput
          ref={field}
          control={control}
          name="addressSearch"
          placeholder={messages.placeholder}
          activePlaceholder={messages.activePlaceholder}
          onChanged={type}
          autoComplete="off"
          autoCorrect={false}
          returnKeyType="done"
          hideErrorMessage
          testID="address-search-input"
        />
        {search && <Candidates {...search} onChoose={choose} onManual={enterManually} />}
      </Box>
    </AnimatedScreenBox>
  );
}
