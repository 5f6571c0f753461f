import type { ComponentProps } from 'react';
import { useDispatch } from 'react-redux';
import { colors } from '@/shared/theme/colors';
import { setViewed } from '@/state/viewed/actions';
import type { VIEWED_ITEM } from '@/state/viewed/types';
import { Banner } from '../feedback/Banner';
import type { TextValue } from '../text/TextValue';
import { SwipeableBanner } from './SwipeableBanner';

interface LightBannerProps extends ComponentProps<typeof Banner> {
  /** Marked as viewed when the customer dismisses the banner. */
  item: VIEWED_ITEM;
  dismiss: TextValue;
  onDismiss?: () => void;
  bannerHeight?: number;
  swipeTestID: string;
}

/** A light banner, which the customer can dismiss for good. */
export function LightBanner({
  item,
  dismiss,
  onDismiss,
  bannerHeight,
  swipeTestID,
  ctaProps,
  ...banner
}: LightBannerProps) {
  const dispatch = useDispatch();
  const leave = () => {
    onDismiss?.();
    dispatch(setViewed(item));
  };
  return (
    <SwipeableBanner
      // Without a key of its own, the next banner would not slide in.
      key={item}
      bannerHeight={bannerHeight}
      swipeColor={{ color: 'slate' }}
      swipeCTA={dismiss}
      ctaColor={{ color: 'white' }}
      onDismiss={leave}
      testID={swipeTestID}
    >
      <Banner
        flexGrow={1}
        backgroundColor={colors.paleGreen}
        textColor={{ color: 'slate' }}
        iconColor={{ color: 'slate' }}
        ctaProps={ctaProps && { ...ctaProps, colorMode: 'dark' }}
        {...banner}
      />
    </SwipeableBanner>
  );
}
