import type { SharedValue } from 'react-native-reanimated';
import styled from 'styled-components/native';
import { PictureButton } from '@/ui/controls/PictureButton';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { AbsoluteFillStyle } from '@/ui/layout/styleFragments';
import { RemoteImage } from '@/ui/retailer/RemoteImage';
import { AnimatedText } from '@/ui/text/AnimatedText';
import type { FeaturedCardItem } from './featuredCardItem';
import { useWaitingLook } from './useWaitingLook';

interface FeaturedStorefrontCardProps {
  cardItem: FeaturedCardItem;
  /** When this reaches 1, the name is shown in place of a picture that hasn't loaded. */
  timeout: SharedValue<number>;
}

/** One page of a featured carousel: a picture that fills it. */
export function FeaturedStorefrontCard({ cardItem, timeout }: FeaturedStorefrontCardProps) {
  const { name, imageUri, custom, onPress, tracking } = cardItem;
  const waiting = useWaitingLook(timeout);
  const content = (
    <>
      <Face style={waiting.face}>
        <AnimatedText type="Title2" style={waiting.name}>
          {name}
        </AnimatedText>
      </Face>
      {imageUri && (
        <Picture
          source={{ uri: imageUri }}
          cachePolicy={custom ? 'none' : 'disk'}
          // Loads the picture before its page comes into view.
          loading="eager"
          onLoad={waiting.rest}
          testID="featured-storefront-card-image"
        />
      )}
    </>
  );
  if (!onPress) return content;
  return (
    <PictureButton onPress={onPress} tracking={tracking} accessibilityLabel={name} style={AS_PAGE}>
      {content}
    </PictureButton>
  );
}

const AS_PAGE = { flex: 1, borderRadius: 16 };

const Face = styled(AnimatedBox).attrs({ justifyContent: 'center', ph: 'l' })`
  ${AbsoluteFillStyle}
  border-radius: 16px;
  background-color: ${({ theme }) => theme.colors.lightGrey};
`;

const Picture = styled(RemoteImage)`
  ${AbsoluteFillStyle}
  border-radius: 16px;
`;
