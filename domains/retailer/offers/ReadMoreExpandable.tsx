import { type ComponentProps, type ReactNode, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { type ScrollViewInstance, useWindowDimensions } from 'react-native';
import Animated, { type CSSTransitionProperties } from 'react-native-reanimated';
import { mixpanelTrack } from '@/services/analytics';
import type { ColorName } from '@/shared/theme/colors';
import { ScrollView } from '@/ui/gestureViews';
import { Box } from '@/ui/layout/Box';
import { reachable } from '@/ui/layout/reachable';
import { StyledText } from '@/ui/text/StyledText';
import { type TextValue, useTextValue } from '@/ui/text/TextValue';
import { readMoreMessages as messages } from './messages';
import { shorten } from './shorten';

interface ReadMoreExpandableProps extends ComponentProps<typeof Box> {
  title?: TextValue;
  body: string;
  /** In characters. A longer text is shown in full on demand. */
  initialTextLength?: number;
  /** The text gets no higher than this, in points at the usual text size. */
  contentHeight?: number;
  scrollEnabled?: boolean;
  toggleColor?: ColorName;
  /** The names of the analytics events begin with this text. */
  trackingContext?: string;
}

/** The beginning of a text, and the rest on demand. */
export function ReadMoreExpandable({
  title,
  body,
  initialTextLength = 42,
  contentHeight = 83,
  scrollEnabled = true,
  toggleColor = 'brightBlue',
  trackingContext,
  ...box
}: ReadMoreExpandableProps) {
  const { formatMessage } = useIntl();
  const [isExpanded, setExpanded] = useState(false);
  const fullText = useRef<ScrollViewInstance>(null);
  const highest = contentHeight * useWindowDimensions().fontScale;
  const titleText = useTextValue(title);
  const word = isExpanded ? 'less' : 'more';

  const toggle = () => {
    setExpanded(!isExpanded);
    if (isExpanded) fullText.current?.scrollTo({ y: 0, animated: true });
    mixpanelTrack([trackingContext, 'read', word, 'pressed'].filter(Boolean).join('_'));
  };

  const drawText = (text: string, toggleTestID: string) => (
    <StyledText type="Caption">
      {text}
      {body.length > initialTextLength && (
        <>
          {' '}
          <StyledText
            type="Caption"
            color={toggleColor}
            textDecorationLine="underline"
            onPress={toggle}
            testID={toggleTestID}
          >
            {/* The British text begins with a blank, and there is one before it already. */}
            {formatMessage(messages.toggleTitle, { title: word }).trimStart()}
          </StyledText>
        </>
      )}
    </StyledText>
  );

  return (
    <Box {...box}>
      {titleText && (
        <StyledText type="CaptionBold" mb="s">
          {titleText}
        </StyledText>
      )}
      <Half isShown={!isExpanded} highest={highest} duration={100} testID="truncated-content">
        {drawText(shorten(body, initialTextLength), 'read-more-toggle')}
      </Half>
      <Half isShown={isExpanded} highest={highest} duration={300} testID="full-content">
        <ScrollView
          ref={fullText}
          scrollEnabled={scrollEnabled}
          nestedScrollEnabled
          bounces={false}
          showsHorizontalScrollIndicator={false}
        >
          {drawText(body, 'read-less-toggle')}
        </ScrollView>
      </Half>
    </Box>
  );
}

interface HalfProps {
  isShown: boolean;
  highest: number;
  duration: number;
  testID: string;
  children: ReactNode;
}

/** The short or the whole text. Neither keyboard nor screen reader gets to the hidden one. */
const Half = ({ isShown, highest, duration, testID, children }: HalfProps) => (
  <Animated.View
    {...reachable(isShown)}
    style={[
      FADE,
      {
        overflow: 'hidden',
        maxHeight: isShown ? highest : 0,
        opacity: isShown ? 1 : 0,
        transitionDuration: duration,
      },
    ]}
    testID={isShown ? testID : undefined}
  >
    {children}
  </Animated.View>
);

const FADE: CSSTransitionProperties = { transitionProperty: ['maxHeight', 'opacity'] };
