import { CountryCode } from '@/shared/domain/country';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import { formatCurrencyAsWholeNumber } from '@/shared/domain/money';
import { useCountry } from '@/state/app/useCountry';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { OnboardingPicture } from '../OnboardingPicture';
import { messages } from './messages';

interface SpendLimitProps {
  spend: CustomerSpend;
  /** The part of each price that has to be paid at once. */
  upfrontFraction?: number;
}

/** The amount that the customer can spend, and its terms. In Ireland only the amount shows. */
export function SpendLimit({ spend, upfrontFraction }: SpendLimitProps) {
  const { countryCode } = useCountry();
  const availableToSpend = formatCurrencyAsWholeNumber(spend.currency, spend.availableToSpend);
  const upfrontPercent = Math.round((upfrontFraction ?? 0) * 100);
  return (
    <ScrollableBox flexGrow={1} centered justifyContent="center" p="m" bounces={false}>
      <OnboardingPicture name="Bag" />
      <FormattedMessage {...messages.title} type="Title1" center mt="l" mb="m" role="heading" />
      <FormattedMessage {...messages.spendDetails} type="BodyBold" center testID="spend-details" />
      <FormattedMessage
        {...messages.availableToSpend}
        values={{ availableToSpend }}
        type="LargeTitle"
        color="forestGreen"
        center
        testID="spend-amount"
      />
      {countryCode !== CountryCode.IE && (
        <FormattedMessage {...messages.description} type="Subheadline" color="darkGrey" center m="m" />
      )}
      {countryCode === CountryCode.US && upfrontPercent > 0 && (
        <FormattedMessage
          {...messages.eligibleUpfrontPercent}
          values={{ upfrontPercent }}
          type="Subheadline"
          color="darkGrey"
          center
          m="m"
        />
      )}
    </ScrollableBox>
  );
}
