import { Children } from 'react';
import { Text, type TextProps } from 'react-native';
import { TrackingAction, TrackingItem } from '@/shared/domain/tracking';
import { focusRing } from '../controls/focusRing';
import { pressByKey } from '../controls/pressByKey';
import { type TrackingProps, useTracking } from '../controls/useTracking';
import { useAnnouncement } from '../hooks/useAnnouncement';

export type TappableTextProps = TextProps & Omit<TrackingProps, 'trackingProperties'>;

/** A text that takes taps, and reports them, when it has an `onPress`. */
export function TappableText({ onPress, tracking, trackingContext, ...rest }: TappableTextProps) {
  // A screen's heading is of level 1. The accessibility checks only see that if `aria-level` says so.
  const text = rest.role === 'heading' ? { 'aria-level': 1, ...rest } : rest;
  const trackTap = useTracking({ testID: text.testID, tracking, trackingContext });
  if (!onPress) return /alert|status/.test(text.role ?? '') ? <Alert {...text} /> : <Text {...text} />;

  const press: typeof onPress = (event) => {
    trackTap({
      clicked: {},
      contextAction: `${TrackingItem.BUTTON}_${TrackingAction.CLICKED}`,
      monitored: false,
    });
    onPress(event);
  };
  return (
    <Text
      accessibilityRole="link"
      {...text}
      {...pressByKey('Enter', press)}
      onPress={press}
      style={[focusRing, text.style]}
    />
  );
}

function Alert(text: TextProps) {
  const words = Children.toArray(text.children).filter((child) => typeof child !== 'object');
  useAnnouncement(words.join(''));
  return <Text {...text} />;
}
