import { Button } from '@/ui/controls/Button';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { DebitCardRow } from './DebitCardRow';
import { NoDebitCard } from './NoDebitCard';
import { useLinkedCard } from './useLinkedCard';

/** The linked debit card, without the Varbo card. */
export function PaymentCardScreen() {
  const { card, isLoading, button, notice } = useLinkedCard();
  return (
    <ScreenBox colorMode="light" expanded>
      {isLoading ? (
        <LoadingIndicator fullscreen />
      ) : (
        <>
          <ScrollableBox expanded>
            {card ? <DebitCardRow card={card} /> : <NoDebitCard notice={notice} />}
          </ScrollableBox>
          <Box m="m">
            <Button {...button} />
          </Box>
        </>
      )}
    </ScreenBox>
  );
}
