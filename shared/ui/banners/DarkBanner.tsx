import type { ComponentProps } from 'react';
import { Banner } from '../feedback/Banner';
import { colors } from '../theme/colors';

/** For what has to be done. It stays until that is. */
export const DarkBanner = ({ ctaProps, ...banner }: ComponentProps<typeof Banner>) => (
  <Banner
    backgroundColor={colors.slate}
    textColor={{ color: 'white' }}
    iconColor={{ color: 'white' }}
    ctaProps={ctaProps && { ...ctaProps, colorMode: 'light' }}
    {...banner}
  />
);
