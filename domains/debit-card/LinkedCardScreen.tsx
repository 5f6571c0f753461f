import { useDispatch, useSelector } from 'react-redux';
import { VarboCard } from '@/domains/card/linked/VarboCard';
import { fetchVirtualCard } from '@/state/customer/actions';
import { setShowVarboCard } from '@/state/settings/actions';
import { settingsShowVarboCardSelector } from '@/state/settings/selectors';
import { Button } from '@/ui/controls/Button';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { useWhen } from '@/ui/hooks/useWhen';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { DebitCardRow } from './DebitCardRow';
import { linkedMessages as messages } from './messages';
import { NoDebitCard } from './NoDebitCard';
import { useLinkedCard } from './useLinkedCard';

/** The Varbo card, and the debit card that pays for it. */
export function LinkedCardScreen() {
  const dispatch = useDispatch();
  const { card, isLinked, isLoading, button, notice } = useLinkedCard();
  const isRevealed = useSelector(settingsShowVarboCardSelector);

  useWhen(isLinked, () => dispatch(fetchVirtualCard.start()));

  const hideDetails = () => {
    if (isRevealed) dispatch(setShowVarboCard(false));
  };

  return (
    <ScreenBox colorMode="light" expanded>
      <ScrollableBox pb="m" onScrollBeginDrag={hideDetails}>
        <FormattedMessage {...messages.myCards} type="Title1" mh="m" mt="m" mb="l" role="heading" />
        <VarboCard testID="varbo-card" />
        {isLoading ? (
          <Box mt="l" centered>
            <LoadingIndicator />
          </Box>
        ) : (
          <Box mt="l">
            {card ? (
              <>
                <FormattedMessage
                  {...messages.myDebitCard}
                  type="BodyBold"
                  mh="m"
                  role="heading"
                  testID="debit-card-header"
                />
                <DebitCardRow card={card} />
              </>
            ) : (
              <NoDebitCard notice={notice} />
            )}
            <Button {...button} m="m" />
          </Box>
        )}
      </ScrollableBox>
    </ScreenBox>
  );
}
