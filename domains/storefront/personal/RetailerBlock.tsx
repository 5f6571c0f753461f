import { LinearTransition, ZoomIn } from 'react-native-reanimated';
import styled from 'styled-components/native';
import type { Retailer } from '@/shared/domain/retailerRecords';
import { PictureButton } from '@/ui/controls/PictureButton';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { RemoteImage } from '@/ui/retailer/RemoteImage';

interface RetailerBlockProps {
  retailer: Retailer;
  onPress: () => void;
}

/** A recommended shop: its logo on a tile. */
export function RetailerBlock({ retailer: { id, companyName, logos }, onPress }: RetailerBlockProps) {
  return (
    <Tile entering={zoomIn} layout={LinearTransition}>
      <PictureButton
        style={AS_TILE}
        accessibilityLabel={companyName}
        onPress={onPress}
        tracking={{
          eventName: 'recommended_retailer_pressed',
          params: { retailerId: id, label: companyName, screen: 'storefront' },
        }}
        testID={testIdOf(companyName)}
      >
        <Logo resizeMode="contain" source={{ uri: logos?.main }} testID="shuffle-image" />
      </PictureButton>
    </Tile>
  );
}

const AS_TILE = { flex: 1, borderRadius: 16 };

/** In milliseconds. Each tile waits for a random part of this time before it zooms in. */
const ZOOM = 200;
const zoomIn = ZoomIn.springify(ZOOM).stiffness(60).mass(0.8).delay(ZOOM).randomDelay();

/** "Acme & Co" is `acme__co_retailer_block`. */
const testIdOf = (name = '') =>
  `${name.split(' ').join('_').replace(/\W/g, '').toLowerCase()}_retailer_block`;

const Tile = styled(AnimatedBox)`
  flex: 0 1 70px;
  aspect-ratio: 1;
`;

const Logo = styled(RemoteImage)`
  flex: 1;
  border: 1px solid ${({ theme }) => theme.colors.lightGrey};
  border-radius: 16px;
`;
