import type { Ref } from 'react';
import type { VirtualCard } from '@/shared/domain/customerRecords';
import { useWhen } from '@/ui/hooks/useWhen';
import { Box } from '@/ui/layout/Box';
import { type BottomSheetHandle, BottomSheetModal } from '@/ui/overlays/BottomSheetModal';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { maskedDetails } from '../cardDetails';
import { VarboCard } from '../face/VarboCard';
import { VarboCardDetails } from '../face/VarboCardDetails';
import { useFullCardDetails } from '../purchase/useFullCardDetails';
import { sheetMessages as messages } from './messages';

interface VarboCardBottomSheetProps {
  ref: Ref<BottomSheetHandle>;
  virtualCard?: VirtualCard;
}

/** Reveals the card's details. They are fetched each time the sheet opens, and dropped when it closes. */
export function VarboCardBottomSheet({ ref, virtualCard }: VarboCardBottomSheetProps) {
  if (!virtualCard?.PAN) return null;
  return (
    <BottomSheetModal ref={ref}>
      <FullCard virtualCard={virtualCard} />
    </BottomSheetModal>
  );
}

function FullCard({ virtualCard }: { virtualCard: VirtualCard }) {
  const { fullCardDetails, isAllowed, fetchCardDetails } = useFullCardDetails();
  const cardDetails = fullCardDetails ?? maskedDetails(virtualCard, '****  ****');

  useWhen(isAllowed, () => fetchCardDetails({ userInitiated: true }));

  return (
    <Box minHeight={380} ph="m" pt="m">
      <FormattedMessage
        {...messages.title}
        type="HeadlineBold"
        role="heading"
        testID="varbo-card-drawer-title"
      />
      <Box centered mv="l">
        <VarboCard cardDetails={cardDetails} testID="varbo-card-drawer-image" />
      </Box>
      <FormattedMessage {...messages.tapToCopy} mb="m" />
      <VarboCardDetails cardDetails={cardDetails} />
    </Box>
  );
}
