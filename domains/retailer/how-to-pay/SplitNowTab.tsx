import { useSelector } from 'react-redux';
import { MINIMUM_SPEND_AMOUNT_FOR_BNPL } from '@/shared/config/constants';
import { CountryCode } from '@/shared/domain/country';
import { useCountry } from '@/state/app/useCountry';
import { customerPlanDefaultPurchaseFeeSelector } from '@/state/customer/selectors';
import type { RootState } from '@/state/rootState';
import { productTransactionFeeSelector } from '@/state/spend/products/selectors';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { AmountRange } from './AmountRange';
import { FeesRow } from './FeesRow';
import { splitNowMessages as messages } from './messages';
import { ProductTab, type ProductTabProps } from './ProductTab';
import { SplitPlanGB } from './SplitPlanGB';
import { SplitPlanUS } from './SplitPlanUS';

/** The tab for paying over six weeks. */
export function SplitNowTab(tab: ProductTabProps) {
  const { product, selected } = tab;
  const { select } = useCountry();
  const fee = useSelector((state: RootState) => productTransactionFeeSelector(state, product));
  const usualFee = useSelector(customerPlanDefaultPurchaseFeeSelector) ?? 0;

  return (
    <ProductTab
      {...tab}
      unavailable={{ title: messages.splitUpTo, reason: messages.nothingToSplit }}
      description={
        <>
          <FormattedMessage {...messages.splitUpTo} type="Title3" testID="split-up-to-text" />
          <AmountRange
            message={messages.amountUpTo}
            smallest={MINIMUM_SPEND_AMOUNT_FOR_BNPL}
            testID="split-up-to-amount"
          />
          <FeesRow
            transactionFee={fee}
            defaultFee={select({ [CountryCode.US]: 0, fallback: usualFee }) ?? 0}
          />
        </>
      }
    >
      {select({
        [CountryCode.GB]: <SplitPlanGB downPayment={product.downPayment} />,
        [CountryCode.US]: <SplitPlanUS selected={selected} />,
      })}
    </ProductTab>
  );
}
