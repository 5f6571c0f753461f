import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { CountryCode } from '@/shared/domain/country';
import { RouteNames } from '@/shared/navigation/routeNames';
import { Button } from '@/shared/ui/controls/Button';
import { appCountrySelector } from '@/state/app/selectors';
import { PlaceholderScreen } from './PlaceholderScreen';

/** The help is still to come, but US customers can read what they sign. */
export function HelpPlaceholderScreen() {
  const { navigate } = useNavigation();
  const isUS = useSelector(appCountrySelector) === CountryCode.US;
  const openLoanAgreement = () =>
    navigate(RouteNames.LOAN_AGREEMENT_TERMS, { navigatedFrom: RouteNames.HELP });
  return (
    <PlaceholderScreen>
      {isUS && (
        <>
          <Button title="LoanAgreementTerms" onPress={openLoanAgreement} mb="m" />
          <Button title="AutoBillingTerms" onPress={() => navigate(RouteNames.AUTO_BILLING_TERMS)} />
        </>
      )}
    </PlaceholderScreen>
  );
}
