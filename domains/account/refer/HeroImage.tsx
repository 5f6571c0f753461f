import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useCountry } from '@/state/app/useCountry';
import { LoadingPlaceholder } from '@/ui/feedback/LoadingPlaceholder';
import { Box } from '@/ui/layout/Box';
import { RemoteImage } from '@/ui/retailer/RemoteImage';

const HEIGHT = 250;

/** The picture that belongs to the reward. If it can't be loaded, nothing is shown in its place. */
export function HeroImage({ reward }: { reward?: number }) {
  const { getS3URL } = useCountry();
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  if (state === 'failed') return null;
  return (
    <Box m="m" height={HEIGHT} borderRadius={12} overflow="hidden">
      {state === 'loading' && <LoadingPlaceholder m="none" height={HEIGHT} />}
      {reward !== undefined && (
        <RemoteImage
          source={{ uri: getS3URL({ fileName: `refer_and_earn-${reward}.png` }) }}
          onLoad={() => setState('loaded')}
          onError={() => setState('failed')}
          style={StyleSheet.absoluteFill}
          testID="refer-and-earn-image"
        />
      )}
    </Box>
  );
}
