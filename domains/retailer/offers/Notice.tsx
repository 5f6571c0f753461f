import type { TextStyle } from 'react-native';
import type { RetailerNotices } from '@/shared/domain/retailerRecords';
import { FONT_CIRCULAR_BOLD, FONT_CIRCULAR_MEDIUM_ITALIC } from '@/ui/text/fonts';
import { StyledText } from '@/ui/text/StyledText';
import { OfferCard } from './OfferCard';

/** A message from the shop to its customers, in the colour and font that the shop has chosen. */
export function Notice({ notices }: { notices: RetailerNotices }) {
  const lines = (notices.notice ?? '').split('\n');
  const style = styleOf(notices);
  return (
    <OfferCard alignSelf="stretch" mh="m" mb="m" testID="retailer-notice">
      {lines.map((line, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: nothing but its place tells a line from the next.
        <StyledText key={index} style={style} testID="retailer-notice-line">
          {line || ' '}
        </StyledText>
      ))}
    </OfferCard>
  );
}

/** The line height as a multiple of the font size, the same as in `Typography.Body`. */
const LINE_HEIGHT = 1.375;

function styleOf({ color, fontSize, fontBold, fontItalic }: RetailerNotices): TextStyle {
  return {
    ...(color && { color }),
    ...(fontSize && { fontSize, lineHeight: LINE_HEIGHT * fontSize }),
    ...(fontBold && { fontFamily: FONT_CIRCULAR_BOLD }),
    ...(fontItalic && { fontFamily: FONT_CIRCULAR_MEDIUM_ITALIC }),
  };
}
