import { Image, type ImageProps, type ImageSourcePropType } from 'react-native';

const pictures = {
  Bag: require('@/shared/assets/img/onboarding/Bag.png'),
  BowAndArrow: require('@/shared/assets/img/onboarding/BowAndArrow.png'),
  Card: require('@/shared/assets/img/onboarding/Card.png'),
  CardWithoutLogo: require('@/shared/assets/img/onboarding/CardWithoutLogo.png'),
  EnvelopeWithHeart: require('@/shared/assets/img/onboarding/EnvelopeWithHeart.png'),
  Graph: require('@/shared/assets/img/onboarding/Graph.png'),
  Like: require('@/shared/assets/img/onboarding/Like.png'),
  ShieldLock: require('@/shared/assets/img/onboarding/ShieldLock.png'),
  Heart: require('@/shared/assets/img/onboarding/Heart.png'),
  Terminal: require('@/shared/assets/img/onboarding/Terminal.png'),
} satisfies Record<string, ImageSourcePropType>;

interface OnboardingImageProps extends Omit<ImageProps, 'source'> {
  name: keyof typeof pictures;
}

export const OnboardingImage = ({ name, ...image }: OnboardingImageProps) => (
  <Image {...image} source={pictures[name]} />
);
