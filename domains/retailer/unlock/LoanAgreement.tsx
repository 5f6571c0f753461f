import { useNavigation, useRoute } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { useDispatch, useSelector } from 'react-redux';
import { type RouteName, RouteNames } from '@/shared/navigation/routeNames';
import { setLoanAgreementAccepted } from '@/state/spend/agreements/actions';
import { selectLoanAgreementAccepted } from '@/state/spend/agreements/selectors';
import { RadioButton } from '@/ui/controls/RadioButton';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { agreementMessages as messages } from './messages';

interface LoanAgreementProps {
  /** Whether the card can be enabled once the customer has agreed. */
  unlockButtonEnabled: boolean;
  isLoading: boolean;
  /** Called before the agreement opens. */
  onLoadAgreementPress?: () => void;
}

/** Lets a US customer agree to the loan for this purchase. */
export function LoanAgreement({ unlockButtonEnabled, isLoading, onLoadAgreementPress }: LoanAgreementProps) {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const { name } = useRoute();
  const isAccepted = useSelector(selectLoanAgreementAccepted);
  const loanAgreement = formatMessage(messages.loanAgreement);

  const openAgreement = () => {
    onLoadAgreementPress?.();
    navigate(RouteNames.LOAN_AGREEMENT_TERMS, { navigatedFrom: name as RouteName });
  };

  return (
    <Box horizontal centered gap={16} mh="l" mt="m">
      <RadioButton
        checked={isAccepted}
        disabled={!unlockButtonEnabled || isLoading}
        onChange={(isChecked) => dispatch(setLoanAgreementAccepted(isChecked))}
        accessibilityLabel={formatMessage(messages.statement, { loanAgreement })}
        testID="vez-loan-agreement-radio"
      />
      <FormattedMessage
        {...messages.statement}
        values={{
          loanAgreement: (
            <FormattedMessage
              {...messages.loanAgreement}
              type="Caption"
              color="brightBlue"
              onPress={openAgreement}
              testID="vez-loan-agreement-link"
            />
          ),
        }}
        type="Caption"
        expanded
        testID="vez-loan-agreement"
      />
    </Box>
  );
}
