import { Image } from 'react-native';
import { CardType } from '@/shared/domain/account';
import { masterCard, visaCard } from '@/shared/domain/images';
import { Box } from '@/ui/layout/Box';

const PICTURE = { width: 45, height: 64 };

const MastercardIcon = () => (
  <Image source={masterCard} resizeMode="contain" style={PICTURE} testID="debit-card-image-mastercard" />
);

const VisaIcon = () => (
  <Image source={visaCard} resizeMode="contain" style={PICTURE} testID="debit-card-image-visa" />
);

const ICONS = {
  [CardType.MASTERCARD]: MastercardIcon,
  [CardType.MASTERCARD_OLD]: MastercardIcon,
  [CardType.VISA]: VisaIcon,
};

/** The logo of Mastercard or Visa. For a card of another scheme there is none. */
export function CardTypeImage({ cardType, testID }: { cardType: CardType; testID?: string }) {
  const SchemeIcon = ICONS[cardType];
  return <Box testID={testID}>{SchemeIcon && <SchemeIcon />}</Box>;
}
