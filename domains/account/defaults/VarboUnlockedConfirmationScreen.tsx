import { useIntl } from 'react-intl';
import { useDispatch, useSelector } from 'react-redux';
import { getWalletName } from '@/shared/domain/getWalletName';
import { getButtonTappedProperties, TrackingContext } from '@/shared/domain/tracking';
import { useFetchMissing } from '@/shared/store/useFetchMissing';
import { useRequestState } from '@/shared/store/useRequestState';
import { fetchCustomerPlan } from '@/state/customer/actions';
import { customerDefaultBNPLDownPaymentSelector, customerPlanSelector } from '@/state/customer/selectors';
import { settingsCardPushActiveWalletSelector } from '@/state/settings/selectors';
import { Button } from '@/ui/controls/Button';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { confirmationMessages as messages } from './messages';
import { SwitchImage } from './SwitchImage';
import { CONFIRMATION_PLACE, useDefaultChange } from './useDefaultChange';
import { usePurchaseTerms } from './usePurchaseTerms';

/** Explains what a new default way to pay means, and asks the customer to confirm it. */
export function VarboUnlockedConfirmationScreen() {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const { changeToBNPL, variant, isSaving, confirm, cancel } = useDefaultChange();
  const downpaymentPercent = useSelector(customerDefaultBNPLDownPaymentSelector);
  const wallet = useSelector(settingsCardPushActiveWalletSelector);
  const walletName = wallet ? getWalletName(wallet).wallet : formatMessage(messages.yourDigitalWallet);
  const values = { ...usePurchaseTerms(), downpaymentPercent, walletName };

  // Without the plan the text would name the usual terms, which may not be those of this customer.
  const isPlanMissing = useSelector(customerPlanSelector) === undefined && changeToBNPL;
  const { error } = useRequestState(fetchCustomerPlan.loadingKey);
  useFetchMissing(fetchCustomerPlan, isPlanMissing);
  if (isPlanMissing) {
    if (error) return <LoadFailure fullscreen onRetry={() => dispatch(fetchCustomerPlan.start())} />;
    return <LoadingIndicator fullscreen colorMode="light" />;
  }

  return (
    <ScreenBox colorMode="light" expanded insetBottomEnabled>
      <ScrollableBox ph="m" pb="m">
        <SwitchImage width={135} height={100} />
        <FormattedMessage
          {...messages.title}
          values={{ changeToBNPL, walletName }}
          type="Title3"
          center
          mt="xxxl"
          mh="xl"
          role="heading"
          testID="title-message"
        />
        <FormattedMessage
          {...(changeToBNPL ? messages.descriptionPayIn4 : messages.descriptionPayIn1)}
          values={values}
          type="Subheadline"
          center
          mt="l"
          testID="description-message"
        />
      </ScrollableBox>
      <Box gap={8} p="m">
        <Button
          variant="secondary"
          title={messages.cancel}
          onPress={cancel}
          testID="cancel-button"
          tracking={getButtonTappedProperties({
            ...CONFIRMATION_PLACE,
            event_name: TrackingContext.CANCEL,
            variant,
          })}
        />
        <Button title={messages.confirm} onPress={confirm} disabled={isSaving} testID="confirm-button" />
      </Box>
    </ScreenBox>
  );
}
