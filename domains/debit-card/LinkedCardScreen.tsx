import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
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

/** A finger that taps is never quite still. Only from this distance on, in points, it moves over the page. */
const SHORTEST_MOVE = 10;

/** The Varbo card, and the debit card that pays for it. */
export function LinkedCardScreen() {
  const dispatch = useDispatch();
  const { card, isLinked, isLoading, button, notice } = useLinkedCard();
  const isRevealed = useSelector(settingsShowVarboCardSelector);

  useWhen(isLinked, () => dispatch(fetchVirtualCard.start()));

  const hideDetails = () => {
    if (isRevealed) dispatch(setShowVarboCard(false));
  };
  const start = useRef({ pageX: 0, pageY: 0 });
  const noteTouch = ({ nativeEvent }: GestureResponderEvent) => {
    const [finger] = nativeEvent.touches;
    if (finger) start.current = finger;
  };
  const followTouch = ({ nativeEvent }: GestureResponderEvent) => {
    const [finger] = nativeEvent.touches;
    const { pageX, pageY } = start.current;
    if (finger && Math.hypot(finger.pageX - pageX, finger.pageY - pageY) >= SHORTEST_MOVE) hideDetails();
  };

  return (
    <ScreenBox colorMode="light" expanded>
      {/* Android tells of no more moves once the page scrolls, nor of any scrolling if all of the page is in sight. */}
      <ScrollableBox
        pb="m"
        onTouchStart={noteTouch}
        onTouchMove={followTouch}
        onScrollBeginDrag={hideDetails}
      >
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
