import type { ComponentProps } from 'react';
import { colors } from '@/shared/theme/colors';
import { Banner } from '../feedback/Banner';

/** A banner for something that the customer has to do. It stays until that is done. */
export const DarkBanner = ({ ctaProps, ...banner }: ComponentProps<typeof Banner>) => (
  <Banner
    backgroundColor={colors.slate}
    textColor={{ color: 'white' }}
    iconColor={{ color: 'white' }}
    ctaProps={ctaProps && { ...ctaProps, colorMode: 'light' }}
    {...banner}
  />
);
