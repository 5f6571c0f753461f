import { useSmartlookSensitiveRef } from '@/services/sessionRecording';
import { TrackingScreenName } from '@/shared/domain/tracking';
import { Box } from '@/ui/layout/Box';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { BelowCard } from '../BelowCard';
import { messages } from '../messages';
import { CreditCardImage } from '../picture/CreditCardImage';
import { AddToWalletButton } from '../wallet/AddToWalletButton';
import { useLinkedVarboCard } from './useLinkedVarboCard';

interface VarboCardProps {
  accessibilityLabel?: string;
  testID?: string;
}

/** The Varbo card beside the debit card. It grows when its details are revealed. */
export function VarboCard({ accessibilityLabel, testID = 'varbo-card-touchable' }: VarboCardProps) {
  const { virtualCard, shownCard, isLarge, isCardLoading, regenerateCard, copy } = useLinkedVarboCard();
  const line = shownCard ? messages.copyCardNo : messages.clickForCardDetails;

  return (
    <Box ref={useSmartlookSensitiveRef(true)} centered role="group" aria-label="Varbo Card">
      <SelectableBox onPress={regenerateCard} mb="s" borderRadius={10} testID={testID}>
        <CreditCardImage
          {...(isLarge ? LARGE : SMALL)}
          virtualCard={virtualCard}
          unsecurePan={shownCard?.PAN}
          unsecureCvv={shownCard?.CVV}
          isCardLoading={isCardLoading}
          accessibilityLabel={accessibilityLabel}
          testID="varbo-card-image"
        />
      </SelectableBox>
      {(isCardLoading || virtualCard?.PAN) && (
        <BelowCard isCardLoading={isCardLoading}>
          <FormattedMessage
            {...line}
            color="forestGreen"
            mv="m"
            onPress={shownCard && copy}
            suppressHighlighting
          />
        </BelowCard>
      )}
      <AddToWalletButton tracking={{ params: { screen_name: TrackingScreenName.VARBO_CARD } }} />
    </Box>
  );
}

const SMALL = { width: 210, height: 130 };
const LARGE = { width: 240, height: 150 };
