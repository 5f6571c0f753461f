import { type ComponentProps, isValidElement, type ReactElement, type ReactNode, useState } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withDelay, withTiming } from 'react-native-reanimated';
import styled from 'styled-components/native';
import { mixpanelTrack } from '@/services/analytics';
import { TrackingAction, TrackingItem } from '@/shared/domain/tracking';
import type { ColorMode, ColorName } from '@/shared/theme/colors';
import type { SpacingKey } from '@/shared/theme/spacing';
import { innerFocusRing } from '../controls/focusRing';
import { TouchArea } from '../controls/TouchArea';
import { Icon } from '../icons/Icon';
import { lazyComponent } from '../lazyComponent';
import { StyledText } from '../text/StyledText';
import type { TypographyVariant } from '../text/Typography';
import { Box } from './Box';
import { ContentBlocks } from './ContentBlocks';
import type { ContentBlock } from './contentBlock';
import { reachable } from './reachable';

const LiveChat = lazyComponent(() => import('../help/LiveChat'), 'LiveChat');

interface ExpandableBoxProps extends ComponentProps<typeof Box> {
  title: MessageDescriptor | ReactElement;
  /** Fills the title's placeholder "param". */
  titleParam?: unknown;
  titleStyle?: TypographyVariant;
  /** The screen keeps this state, and changes it in `onArrowPress`. */
  open: boolean;
  /** A press on the title row. */
  onArrowPress?: () => void;
  /** The content as data. Without it, `children` are the content. */
  paragraphs?: readonly ContentBlock[];
  children?: ReactNode;
  /** Shown after the title while the box is closed. */
  numberOfItems?: number;
  /** Names the page in the analytics event of each press. Without it no event is sent. */
  trackingPageName?: MessageDescriptor;
  /** Ends the content with a button to the live chat. */
  liveChat?: boolean;
  /** A green frame around the title while the box is open. */
  border?: boolean;
  /** Grey lines above and below the title. */
  titleBorders?: boolean;
  /** The title takes the width that the arrow leaves. */
  expandTitle?: boolean;
  /** The arrow stands at the far end of the row. */
  iconAutoMarginLeft?: boolean;
  iconMarginLeft?: number;
  iconSize?: number;
  iconColor?: ColorName;
  iconColorMode?: ColorMode;
  /** The padding of the title row. */
  p?: SpacingKey;
  onContainerLayout?: ViewProps['onLayout'];
}

/** A title that opens and closes what stands under it. */
export function ExpandableBox({
  title,
  titleParam,
  titleStyle,
  open,
  onArrowPress,
  paragraphs,
  children,
  numberOfItems = 0,
  trackingPageName,
  liveChat = false,
  border = true,
  titleBorders = false,
  expandTitle = true,
  iconAutoMarginLeft = true,
  iconMarginLeft,
  iconSize = 14,
  iconColor = 'black',
  iconColorMode,
  p = 'm',
  ph,
  pv,
  pt,
  pb,
  mv = 's',
  onContainerLayout,
  ...panel
}: ExpandableBoxProps) {
  const { formatMessage } = useIntl();
  const [contentHeight, setContentHeight] = useState(0);
  const isMeasured = contentHeight > 0;

  // A box that is open from the start shows its content at once, without animation.
  const [isSettled, setIsSettled] = useState(open);
  if (isSettled && !open) setIsSettled(false);

  // Opening makes room first and then shows the content; closing goes the other way round.
  const room = useAnimatedStyle(() => ({
    height: withDelay(
      open ? 0 : 200,
      withTiming(open ? contentHeight : 0, isSettled ? AT_ONCE : ROOM_TIMING),
    ),
  }));
  const fade = useAnimatedStyle(() => ({
    opacity: withDelay(
      open && !isSettled ? 200 : 0,
      withTiming(open && isMeasured ? 1 : 0, isSettled ? AT_ONCE : FADE_TIMING),
    ),
  }));

  const question = isValidElement(title) ? '' : formatMessage(title, { param: String(titleParam) });
  const count = !open && numberOfItems > 0 && (
    <StyledText type="HeadlineBold" style={styles.count}>
      {` (${numberOfItems})`}
    </StyledText>
  );

  const press = () => {
    onArrowPress?.();
    if (!trackingPageName || !question) return;
    mixpanelTrack(`${TrackingItem.EXPANDABLE_PANEL}_${TrackingAction.EXPANDED}`, {
      originPage: `${toEventWord(formatMessage(trackingPageName))}_${TrackingItem.PAGE}`,
      question: toEventWord(question),
    });
  };

  return (
    <Box mv={mv} ph={ph} pv={pv} pt={pt} pb={pb} overflow="hidden" onLayout={onContainerLayout} {...panel}>
      <TouchArea onPress={press} hitSlop={TITLE_REACH} aria-expanded={open} style={styles.titleArea}>
        <TitleRow
          p={p}
          ph={ph}
          pv={titleBorders ? 'm' : pv}
          pt={pt}
          pb={pb}
          frame={border}
          lines={titleBorders}
          open={open}
        >
          <Box
            horizontal
            flexShrink={1}
            width={expandTitle ? '95%' : undefined}
            pr={expandTitle ? 's' : undefined}
          >
            {isValidElement(title) ? (
              title
            ) : (
              <StyledText type={titleStyle ?? (open ? 'BodyBold' : 'Body')} style={styles.title}>
                {question}
                {count}
              </StyledText>
            )}
            {!question && count}
          </Box>
          <View
            style={{
              marginLeft: iconMarginLeft ?? (iconAutoMarginLeft ? 'auto' : undefined),
              transform: [{ rotate: open ? '180deg' : '0deg' }],
            }}
          >
            <Icon name="ChevronDown" size={iconSize} color={iconColor} colorMode={iconColorMode} />
          </View>
        </TitleRow>
      </TouchArea>
      <Animated.View style={[styles.room, room]}>
        <Animated.View
          style={[styles.content, fade]}
          onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
          {...reachable(open)}
        >
          {paragraphs ? <ContentBlocks blocks={paragraphs} /> : children}
          {liveChat && (
            <LiveChat
              divider
              originPage={trackingPageName && formatMessage(trackingPageName)}
              question={question}
            />
          )}
        </Animated.View>
      </Animated.View>
    </Box>
  );
}

const toEventWord = (text: string) => text.toLowerCase().replace(/\s/g, '_');

const TITLE_REACH = { top: 10, bottom: 10 };
const AT_ONCE = { duration: 0 };
const ROOM_TIMING = { duration: 325, easing: Easing.out(Easing.sin) };
const FADE_TIMING = { duration: 300, easing: Easing.linear };

const TitleRow = styled(Box).attrs({ horizontal: true, centered: true })<{
  frame: boolean;
  lines: boolean;
  open: boolean;
}>`
  ${({ theme, frame, open }) =>
    frame && `border: 1px solid ${open ? theme.colors.green.dark : 'transparent'}; border-radius: 8px;`}
  ${({ theme, lines }) =>
    lines && `border: 0 solid ${theme.colors.lightGrey}; border-top-width: 1px; border-bottom-width: 1px;`}
`;

const styles = StyleSheet.create({
  titleArea: { ...innerFocusRing, borderRadius: 8 },
  title: { flexShrink: 1 },
  count: { flexShrink: 0 },
  room: { overflow: 'hidden' },
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
