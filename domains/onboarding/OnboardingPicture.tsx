import type { ComponentProps } from 'react';
import { useWindowDimensions } from 'react-native';
import { Box } from '@/ui/layout/Box';
import { OnboardingImage } from '@/ui/layout/OnboardingImage';

/** Says nothing that the words beside it don't: on a short phone it leaves the room to them. */
export function OnboardingPicture({ name }: Pick<ComponentProps<typeof OnboardingImage>, 'name'>) {
  const size = useWindowDimensions().height < 640 ? 72 : 160;
  return (
    <Box aria-hidden centered>
      <OnboardingImage name={name} resizeMode="contain" style={{ width: size, height: size }} />
    </Box>
  );
}
