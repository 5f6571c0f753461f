import type { ComponentProps } from 'react';
import { Box } from '@/shared/ui/layout/Box';
import { OnboardingImage } from '@/shared/ui/layout/OnboardingImage';

/** Says nothing that the words beside it don't. */
export const OnboardingPicture = ({ name }: Pick<ComponentProps<typeof OnboardingImage>, 'name'>) => (
  <Box aria-hidden centered>
    <OnboardingImage name={name} resizeMode="contain" style={SIZE} />
  </Box>
);

const SIZE = { width: 160, height: 160 };
