import type { ComponentProps } from 'react';
import { colors } from '@/shared/theme/colors';
import { Banner } from '../feedback/Banner';

/** A dark banner. Unlike a `LightBanner`, it can't be dismissed. */
export const DarkBanner = ({ ctaProps, ...banner }: ComponentProps<typeof Banner>) => (
  <Banner
    backgroundColor={colors.slate}
    textColor={{ color: 'white' }}
    iconColor={{ color: 'white' }}
    ctaProps={ctaProps && { ...ctaProps, colorMode: 'light' }}
    {...banner}
  />
);
