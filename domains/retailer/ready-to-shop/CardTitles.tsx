import type { ComponentProps } from 'react';
import { useSelector } from 'react-redux';
import { useSpendLimit } from '@/domains/enable-card/products/useSpendLimit';
import { formatCurrency } from '@/shared/domain/money';
import { customerCurrencySelector } from '@/state/customer/selectors';
import type { RootState } from '@/state/rootState';
import {
  productTransactionFeeSelector,
  retailerPurchaseUnlockProductSelector,
} from '@/state/spend/products/selectors';
import { isChannelInStoreSelector, retailerVarboNowSelector } from '@/state/spend/unlock/selectors';
import { Box } from '@/ui/layout/Box';
import { CenteredFormattedMessage } from '@/ui/text/CenteredFormattedMessage';
import { titleMessages as messages } from './messages';

interface CardTitlesProps {
  isVarboAnywhere: boolean;
  unlockActive: boolean;
  showAddToWalletButton: boolean;
}

/** The titles above the card, such as the sum that it is enabled for and the fee. */
export function CardTitles({ isVarboAnywhere, unlockActive, showAddToWalletButton }: CardTitlesProps) {
  const isInStore = useSelector(isChannelInStoreSelector);
  const product = useSelector(retailerPurchaseUnlockProductSelector);
  const fee = useSelector((state: RootState) => productTransactionFeeSelector(state, product));
  const currency = useSelector(customerCurrencySelector);
  const uptoAmount = useSpendLimit({ payNow: useSelector(retailerVarboNowSelector) });

  if (!unlockActive && isInStore && showAddToWalletButton) {
    return (
      <Box mb="m">
        <Title {...messages.almostThere} role="heading" />
      </Box>
    );
  }
  return (
    <Box mb="m">
      {unlockActive ? (
        <>
          <Title {...messages.youReady} role="heading" />
          <Title
            {...messages.goShop}
            values={{ anywhere: isVarboAnywhere ? ' anywhere ' : ' ', uptoAmount }}
          />
        </>
      ) : (
        <Title
          {...messages.enableYourCard}
          values={{ productName: product?.name, uptoAmount }}
          role="heading"
        />
      )}
      {fee !== 0 && <Title {...messages.plusFee} values={{ fee: formatCurrency(currency, fee) }} />}
    </Box>
  );
}

const Title = (props: ComponentProps<typeof CenteredFormattedMessage>) => (
  <CenteredFormattedMessage type="Title3" {...props} />
);
