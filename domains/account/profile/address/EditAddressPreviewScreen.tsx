import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useDispatch, useSelector } from 'react-redux';
import { AddressDetails } from '@/domains/address/AddressDetails';
import { toast } from '@/shared/device/toast';
import { TrackingDomain } from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useLoading } from '@/shared/store/useRequestState';
import { customerNameSelector } from '@/state/customer/selectors';
import { updatePersonalDetails } from '@/state/settings/actions';
import { Button } from '@/ui/controls/Button';
import { useLoaderShown } from '@/ui/hooks/useLoaderShown';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { BiometricsCheckModal } from '../check/BiometricsCheckModal';
import { useCustomerPermissions } from '../useCustomerPermissions';
import { messages } from './messages';
import { useNewAddress } from './useNewAddress';

/** Shows the new home address before it is saved. */
export function EditAddressPreviewScreen() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { formatMessage } = useIntl();
  const { defaultSignature } = useSelector(customerNameSelector);
  const isSaving = useLoading(updatePersonalDetails.loadingKey);
  const [isChecking, setChecking] = useState(false);
  const { label, address } = useNewAddress();
  useCustomerPermissions();

  const chooseAgain = () => {
    // A second tap would open the address screens twice.
    if (!navigation.isFocused()) return;
    // Pushes a new address screen, since the one that led here is still open beneath this one.
    navigation.dispatch(StackActions.push(RouteNames.ADDRESS, { domain: TrackingDomain.RETAIN }));
  };
  const check = () => {
    if (!isSaving) setChecking(true);
  };
  const save = () => {
    setChecking(false);
    dispatch(updatePersonalDetails.start({ preferredName: defaultSignature, address }));
  };
  const stay = () => {
    setChecking(false);
    toast.error(formatMessage(messages.biometricsCancelled));
  };

  return (
    <ScreenBox colorMode="light" expanded insetBottomEnabled>
      <ScrollableBox expanded p="m">
        <AddressDetails
          title={messages.updatedHomeAddress}
          label={label}
          editTitle={messages.edit}
          onEdit={chooseAgain}
        />
      </ScrollableBox>
      <Box m="m">
        <Button
          title={messages.saveAndUpdate}
          onPress={check}
          disabled={!address}
          activity={useLoaderShown(isSaving)}
          testID="save-personal-details-button"
        />
      </Box>
      {isChecking && <BiometricsCheckModal onSuccess={save} onCancel={stay} />}
    </ScreenBox>
  );
}
