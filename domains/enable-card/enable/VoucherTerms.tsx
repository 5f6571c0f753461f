import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { HitRoom } from '@/ui/controls/HitRoom';
import { TouchArea } from '@/ui/controls/TouchArea';
import { Box } from '@/ui/layout/Box';
import { handleLayout } from '@/ui/layout/handleLayout';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { Typography } from '@/ui/text/Typography';
import { voucherMessages as messages } from './messages';

interface VoucherTermsProps {
  terms: string;
  onToggle: (word: 'more' | 'less') => void;
}

/** In characters. On a narrow phone, or with larger text, less fits into the line. */
const LONGEST_LINE = 55;

/** The terms of a voucher: the first line, and the rest on demand. */
export function VoucherTerms({ terms, onToggle }: VoucherTermsProps) {
  const [toggled, setToggled] = useState(false);
  const [lineHeight, setLineHeight] = useState(Number.parseInt(Typography.Caption['line-height'], 10));
  const [height, setHeight] = useState(0);
  const word = toggled ? 'less' : 'more';

  const room = useAnimatedStyle(() => ({ height: withTiming(toggled ? height : lineHeight, TIMING) }));
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(toggled ? 1 : 0, TIMING) }));

  const toggle = () => {
    setToggled(!toggled);
    onToggle(word);
  };

  return (
    <Box ph="m" pb="m">
      <FormattedMessage {...messages.termsHeading} type="CaptionBold" />
      <Animated.View style={[styles.room, room]}>
        <Animated.View
          style={[styles.text, fade]}
          onLayout={handleLayout(setHeight)}
          aria-hidden={!toggled}
          testID="voucher-terms-expanded"
        >
          <StyledText type="Caption">{terms}</StyledText>
        </Animated.View>
        {!toggled && (
          <Animated.View
            entering={FadeIn}
            exiting={FadeOut}
            style={styles.text}
            onLayout={handleLayout(setLineHeight)}
            testID="voucher-terms-collapsed"
          >
            <StyledText type="Caption" numberOfLines={1}>
              {terms}
            </StyledText>
          </Animated.View>
        )}
      </Animated.View>
      {(terms.length > LONGEST_LINE || height > lineHeight) && (
        <TouchArea
          onPress={toggle}
          aria-expanded={toggled}
          style={styles.link}
          testID={`vouchers-terms-read-${word}-button`}
        >
          <HitRoom />
          <FormattedMessage
            {...messages.readMore}
            values={{ value: word }}
            type="Caption"
            color="brightBlue"
          />
        </TouchArea>
      )}
    </Box>
  );
}

const TIMING = { duration: 200 };

const styles = StyleSheet.create({
  room: { overflow: 'hidden' },
  text: { position: 'absolute', top: 0, left: 0, right: 0 },
  link: { alignSelf: 'flex-start', marginTop: 8 },
});
