import type { ComponentProps } from 'react';
import { useWindowDimensions } from 'react-native';
import { Box } from '@/ui/layout/Box';
import { OnboardingImage } from '@/ui/layout/OnboardingImage';

/** A picture that only decorates the text below it. On a short phone it is smaller, to leave room for the text. */
export function OnboardingPicture({ name }: Pick<ComponentProps<typeof OnboardingImage>, 'name'>) {
  const size = useWindowDimensions().height < 640 ? 72 : 160;
  return (
    <Box aria-hidden centered>
      <OnboardingImage name={name} resizeMode="contain" style={{ width: size, height: size }} />
    </Box>
  );
}
