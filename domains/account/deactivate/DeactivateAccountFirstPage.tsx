import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import { CountryCode } from '@/shared/domain/country';
import { useCountry } from '@/state/app/useCountry';
import { deactivateAccount } from '@/state/customer/actions';
import { Button } from '@/ui/controls/Button';
import { FarewellPage } from './FarewellPage';
import { deactivateMessages as messages } from './messages';

/** Asks once more before the account is closed. */
export function DeactivateAccountFirstPage() {
  const dispatch = useDispatch();
  const { goBack } = useNavigation();
  const { countryCode } = useCountry();
  const isUS = countryCode === CountryCode.US;

  const confirm = () => {
    mixpanelTrack('confirm_deactivate_account_pressed');
    dispatch(deactivateAccount.start());
  };

  // The farewell page slides in over an empty screen, not over this question.
  if (!useIsFocused()) return null;
  return (
    <FarewellPage
      title={messages.confirmTitle}
      text={isUS ? messages.confirmParagraphUS : messages.confirmParagraph}
      buttons={
        <>
          <Button title={messages.keepIt} onPress={goBack} testID="cancel-btn" />
          <Button title={messages.confirm} variant="text" onPress={confirm} testID="confirm-txt" />
        </>
      }
    />
  );
}
