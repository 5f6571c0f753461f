import { Image, type ImageProps, type ImageSourcePropType } from 'react-native';

const pictures = {
  Bag: require('@/domains/onboarding/src/assets/images/Bag.png'),
  BowAndArrow: require('@/domains/onboarding/src/assets/images/BowAndArrow.png'),
  Card: require('@/domains/onboarding/src/assets/images/Card.png'),
  CardWithoutLogo: require('@/domains/onboarding/src/assets/images/CardWithoutLogo.png'),
  EnvelopeWithHeart: require('@/domains/onboarding/src/assets/images/EnvelopeWithHeart.png'),
  Graph: require('@/domains/onboarding/src/assets/images/Graph.png'),
  Like: require('@/domains/onboarding/src/assets/images/Like.png'),
  ShieldLock: require('@/domains/onboarding/src/assets/images/ShieldLock.png'),
  Heart: require('@/domains/onboarding/src/assets/images/Heart.png'),
  Terminal: require('@/domains/onboarding/src/assets/images/Terminal.png'),
} satisfies Record<string, ImageSourcePropType>;

interface OnboardingImageProps extends Omit<ImageProps, 'source'> {
  name: keyof typeof pictures;
}

export const OnboardingImage = ({ name, ...image }: OnboardingImageProps) => (
  <Image {...image} source={pictures[name]} />
);
