import { useState } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withDelay, withTiming } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { commonMessages } from '@/i18n/commonMessages';
import { spacing } from '@/shared/theme/spacing';
import {
  customerLimitBuilderHasAllCompletedTasksSelector,
  customerLimitBuilderHasReachedMaxLimitSelector,
} from '@/state/customer/selectors';
import { InfoBox, InfoBoxType } from '@/ui/feedback/InfoBox';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { handleLayout } from '@/ui/layout/handleLayout';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { messages } from './messages';
import { WAY_IN } from './wayIn';

interface Note {
  type: InfoBoxType;
  title?: MessageDescriptor;
  text: MessageDescriptor;
}

const ERROR: Note = { type: InfoBoxType.ERROR, text: commonMessages.genericErrorMessage };
const REACHED_MAX: Note = {
  type: InfoBoxType.INFO,
  title: messages.reachedMaxLimitInfoTitle,
  text: messages.reachedMaxLimitInfo,
};
const ALL_DONE: Note = {
  type: InfoBoxType.INFO,
  title: messages.completedAllTasksInfoTitle,
  text: messages.completedAllTasksInfo,
};

/** Tells of an error, or that the limit is at its maximum or all tasks are done. Slides out from under the figures. */
export function LimitNote({ hasFailed }: { hasFailed: boolean }) {
  const hasReachedMax = useSelector(customerLimitBuilderHasReachedMaxLimitSelector);
  const isAllDone = useSelector(customerLimitBuilderHasAllCompletedTasksSelector);
  const note = (hasFailed && ERROR) || (hasReachedMax && REACHED_MAX) || (isAllDone && ALL_DONE);

  const [height, setHeight] = useState(0);
  const isShown = Boolean(note) && height > 0;
  const room = useAnimatedStyle(() => ({
    height: withDelay(WAY_IN, withTiming(isShown ? height + GAP : 0, SLIDE)),
  }));
  const slide = useAnimatedStyle(() => ({
    opacity: withDelay(WAY_IN, withTiming(isShown ? 1 : 0, SLIDE)),
    transform: [{ translateY: withDelay(WAY_IN, withTiming(isShown ? GAP : -height, SLIDE)) }],
  }));

  return (
    <Animated.View style={[styles.room, room]}>
      <Animated.View style={[styles.note, slide]} onLayout={handleLayout(setHeight)}>
        {note && (
          <InfoBox type={note.type} mh="m">
            {note.title && (
              <Box horizontal centered gap={8} mb="xs">
                <Icon name="InfoFill" size={16} color="brightBlue" />
                <FormattedMessage {...note.title} type="CaptionBold" expanded />
              </Box>
            )}
            <FormattedMessage {...note.text} type="Caption" role={note === ERROR ? 'alert' : undefined} />
          </InfoBox>
        )}
      </Animated.View>
    </Animated.View>
  );
}

const GAP = spacing.values.m;
const SLIDE = { duration: 300, easing: Easing.linear };

const styles = StyleSheet.create({
  room: { overflow: 'hidden' },
  note: { position: 'absolute', left: 0, right: 0 },
});
