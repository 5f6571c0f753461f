import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useLoading } from '@/shared/store/useRequestState';
import { fetchCustomerDetails, setLinkNewCardDrawerDismissed } from '@/state/customer/actions';
import { newDebitCardDueSelector } from '@/state/customer/selectors';
import { Button } from '@/ui/controls/Button';
import { useWhen } from '@/ui/hooks/useWhen';
import { Box } from '@/ui/layout/Box';
import { useIsCovered } from '@/ui/overlays/Beneath';
import { type BottomSheetHandle, BottomSheetModal } from '@/ui/overlays/BottomSheetModal';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { linkCardMessages as messages } from './linkCardMessages';

/** Asks for a new debit card if the customer's is stolen or blocked, once after each start or sign-in. */
export function LinkCardBottomSheet() {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const sheet = useRef<BottomSheetHandle>(null);
  const isCardDue = useSelector(newDebitCardDueSelector);
  const isLoading = useLoading(fetchCustomerDetails.loadingKey);
  const isFocused = useIsFocused();
  const isCovered = useIsCovered();

  const isDue = isCardDue && !isLoading && isFocused && !isCovered;
  useWhen(isDue, () => sheet.current?.present());

  const dismiss = () => {
    sheet.current?.dismiss();
    dispatch(setLinkNewCardDrawerDismissed({ isDismissed: true }));
  };
  const linkCard = () => {
    sheet.current?.dismiss();
    navigate(RouteNames.ACCOUNT_STACK, { screen: RouteNames.ADD_DEBIT_CARD, initial: false });
  };

  return (
    <BottomSheetModal ref={sheet} onDismiss={dismiss}>
      <Box pt="xl" ph="m">
        <FormattedMessage
          {...messages.drawerTitle}
          type="Title2"
          mb="m"
          role="heading"
          testID="link-card-drawer-title"
        />
        <FormattedMessage {...messages.drawerText} color="darkGrey" mb="m" testID="link-card-drawer-text" />
      </Box>
      <Box p="m">
        <Button title={messages.linkCardButtonText} onPress={linkCard} testID="link-card-now-button" mb="m" />
        <Button
          variant="secondary"
          title={messages.remindMeLaterButtonText}
          onPress={dismiss}
          testID="remind-later-button"
        />
      </Box>
    </BottomSheetModal>
  );
}
