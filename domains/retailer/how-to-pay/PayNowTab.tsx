import { useSelector } from 'react-redux';
import { useSpendLimit } from '@/domains/enable-card/products/useSpendLimit';
import { CountryCode } from '@/shared/domain/country';
import { useCountry } from '@/state/app/useCountry';
import type { RootState } from '@/state/rootState';
import { productTransactionFeeSelector } from '@/state/spend/products/selectors';
import { Box } from '@/ui/layout/Box';
import { CenteredFormattedMessage } from '@/ui/text/CenteredFormattedMessage';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { FeesRow } from './FeesRow';
import { payNowMessages as messages } from './messages';
import { PaymentChart } from './PaymentChart';
import { ProductTab, type ProductTabProps } from './ProductTab';
import { useRewardsText } from './useRewardsText';

interface PayNowTabProps extends ProductTabProps {
  isVarboAnywhere: boolean;
}

export function PayNowTab({ isVarboAnywhere, ...tab }: PayNowTabProps) {
  const { product, selected } = tab;
  const { countryCode } = useCountry();
  const isUS = countryCode === CountryCode.US;
  const rewardsPercentage = useRewardsText(isVarboAnywhere);
  const limit = useSpendLimit({ payNow: true });
  const fee = useSelector((state: RootState) => productTransactionFeeSelector(state, product));
  const fullAmount = (
    <CenteredFormattedMessage {...messages.fullPurchaseAmountTakenTimeOfPurchase} type="Caption" />
  );

  return (
    <ProductTab
      {...tab}
      unavailable={{
        title: isUS ? messages.payItAllNowEarnBack : messages.payNowEarnRewards,
        reason: messages.noAvailable,
      }}
      description={
        <>
          <FormattedMessage
            {...(isUS ? messages.payItAllNowWithRewards : messages.payNowWithRewards)}
            values={{ rewardsPercentage }}
            type="Title3"
          />
          <FormattedMessage {...messages.upToLimit} values={{ limit }} type="Caption" color="darkGrey" />
          {isUS && <FeesRow transactionFee={fee} defaultFee={0} />}
        </>
      }
    >
      {isUS ? (
        <Box ph="m" gap={16}>
          <FormattedMessage
            {...messages.spendWithRewards}
            values={{ rewardsPercentage, limit }}
            type="Caption"
          />
          <PaymentChart size={38} selected={selected} testId="pay-now-payment-chart" />
          {fullAmount}
        </Box>
      ) : (
        countryCode === CountryCode.GB && <Box ph="m">{fullAmount}</Box>
      )}
    </ProductTab>
  );
}
