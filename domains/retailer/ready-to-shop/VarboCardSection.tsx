import { useSelector } from 'react-redux';
import { PurchaseVarboCard } from '@/domains/card/purchase/PurchaseVarboCard';
import { shouldShowAddToWalletButton } from '@/domains/card/wallet/shouldShowAddToWalletButton';
import { useCustomerSignatures } from '@/domains/enable-card/unlock/useCustomerSignatures';
import { PurchaseUnlockChannel } from '@/shared/domain/purchase';
import { customerInStoreAvailableSelector } from '@/state/customer/selectors';
import { settingsCardPushStatusSelector } from '@/state/settings/selectors';
import { retailerPurchaseUnlockChannelSelector } from '@/state/spend/unlock/selectors';
import { Box } from '@/ui/layout/Box';
import { CenteredFormattedMessage } from '@/ui/text/CenteredFormattedMessage';
import { AffiliateNote } from './AffiliateNote';
import { CardTitles } from './CardTitles';
import { LoanDisclaimer } from './LoanDisclaimer';
import { noteMessages as messages } from './messages';

interface VarboCardSectionProps {
  isVarboAnywhere: boolean;
  unlockActive: boolean;
}

/** The card that the customer will pay with, and what there is to know about it. */
export function VarboCardSection({ isVarboAnywhere, unlockActive }: VarboCardSectionProps) {
  const isOnline = useSelector(retailerPurchaseUnlockChannelSelector) === PurchaseUnlockChannel.ONLINE;
  const cardPushStatus = useSelector(settingsCardPushStatusSelector);
  const inStoreAvailable = useSelector(customerInStoreAvailableSelector);
  const { USLoanAgreement } = useCustomerSignatures();
  const situation = {
    isVarboAnywhere,
    unlockActive,
    showAddToWalletButton: shouldShowAddToWalletButton({ cardPushStatus, inStoreAvailable }),
  };

  return (
    <Box centered colorMode="light" width="100%" ph="xs">
      <CardTitles {...situation} />
      {unlockActive && isOnline && <CenteredFormattedMessage {...messages.rememberToEnter} mb="s" />}
      <PurchaseVarboCard {...situation} testID="varbo-card" />
      {unlockActive && !isVarboAnywhere && <AffiliateNote />}
      {!unlockActive && USLoanAgreement.required && <LoanDisclaimer />}
    </Box>
  );
}
