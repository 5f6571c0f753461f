import type { MessageDescriptor } from 'react-intl';
import { CREDIT_CARD_MAX_FONT_SIZE_MULTIPLIER } from '@/shared/config/constants';
import { HitRoom } from '@/ui/controls/HitRoom';
import { TouchArea } from '@/ui/controls/TouchArea';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import type { TypographyVariant } from '@/ui/text/Typography';
import { tellCardNumber } from '../cardNumber';

interface CardPieceProps {
  name: 'pan' | 'expiry' | 'cvv';
  /** What a screen reader says before the text. */
  label: string;
  caption?: MessageDescriptor;
  shown: string;
  type?: TypographyVariant;
  /** Without it the piece takes no tap. */
  onCopy: false | (() => void);
  testID: string;
}

/** Properties of each text on the card's face. They limit its size, or large system text would push it off the card. */
export const ON_CARD = {
  color: 'white',
  maxFontSizeMultiplier: CREDIT_CARD_MAX_FONT_SIZE_MULTIPLIER,
} as const;

/** One of the details on the card's face. */
export function CardPiece({ name, label, caption, shown, type, onCopy, testID }: CardPieceProps) {
  const content = (
    <Box horizontal centered>
      {caption && <FormattedMessage {...caption} {...ON_CARD} type="Caption" mr="xs" />}
      <StyledText
        {...ON_CARD}
        type={type}
        accessibilityLabel={`${label} ${tellCardNumber(shown)}`}
        testID={testID}
      >
        {shown}
      </StyledText>
      {onCopy && (
        <Icon
          name="Duplicate"
          size={16}
          color="white"
          ml="s"
          accessibilityLabel="Copy"
          testID={`card-${name}-copy-icon`}
        />
      )}
    </Box>
  );

  const pieceID = `card-details-piece-${name}`;
  if (!onCopy) return <Box testID={pieceID}>{content}</Box>;
  return (
    <TouchArea onPress={onCopy} pressedStyle={UNCHANGED} testID={pieceID}>
      <HitRoom />
      {content}
    </TouchArea>
  );
}

const UNCHANGED = {};
