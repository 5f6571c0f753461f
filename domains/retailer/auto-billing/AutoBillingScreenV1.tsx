import { useSelector } from 'react-redux';
import { customerDownPaymentSelector } from '@/state/customer/selectors';
import { Box } from '@/ui/layout/Box';
import { CenteredFormattedMessage } from '@/ui/text/CenteredFormattedMessage';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { AutoBillingCard } from './AutoBillingCard';
import { explanationMessages as messages } from './messages';
import { useTermsNavigation } from './useTermsNavigation';

/** Explains auto billing. The panel below has the switch for this purchase: see `AutoBillingSwitch`. */
export function AutoBillingScreenV1({ isVarboAnywhere }: { isVarboAnywhere: boolean }) {
  const navigateToTerms = useTermsNavigation(isVarboAnywhere);
  const { firstInstalmentFraction = 0 } = useSelector(customerDownPaymentSelector);

  const terms = (
    <FormattedMessage
      {...messages.termsAndConditions}
      type="Caption"
      color="brightBlue"
      textDecorationLine="underline"
      onPress={navigateToTerms}
      testID="auto-billing-terms-link"
    />
  );
  return (
    <Box m="m">
      <FormattedMessage {...messages.autoBillingTitle} type="Title1" mb="s" role="heading" />
      <FormattedMessage {...messages.howDoInstalmentPaymentsWork} color="darkGrey" mb="s" />
      <AutoBillingCard title={messages.ifAutoBillingIsEnabledTitle}>
        <FormattedMessage
          {...messages.ifAutoBillingIsEnabledDescription}
          {...TEXT}
          values={{
            automatically: <FormattedMessage {...messages.automatically} {...BOLD} />,
            percentage: `${Math.round(100 * firstInstalmentFraction)}%`,
          }}
        />
      </AutoBillingCard>
      <AutoBillingCard title={messages.ifAutoBillingIsDisabledTitle}>
        <FormattedMessage
          {...messages.ifAutoBillingIsDisabledDescription}
          {...TEXT}
          values={{ manually: <FormattedMessage {...messages.manually} {...BOLD} /> }}
        />
      </AutoBillingCard>
      <AutoBillingCard
        title={messages.canIChange}
        description={messages.canIChangeDescription}
        descriptionType={TEXT.type}
        descriptionColor={TEXT.color}
      />
      <CenteredFormattedMessage
        {...messages.authorizeAutoBilling}
        values={{ terms }}
        type="Caption"
        color="darkGrey"
        mt="s"
      />
    </Box>
  );
}

const TEXT = { type: 'Subheadline', color: 'darkGrey' } as const;
const BOLD = { type: 'SubheadlineBold', color: 'darkGrey' } as const;
