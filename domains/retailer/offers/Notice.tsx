import type { TextStyle } from 'react-native';
import type { RetailerNotices } from '@/shared/domain/retailerRecords';
import { FONT_CIRCULAR_BOLD, FONT_CIRCULAR_MEDIUM_ITALIC } from '@/ui/text/fonts';
import { StyledText } from '@/ui/text/StyledText';
import { OfferCard } from './OfferCard';

/** What a shop wants to have said, in its own type. */
export function Notice({ notices }: { notices: RetailerNotices }) {
  const lines = (notices.notice ?? '').split('\n');
  const style = styleOf(notices);
  return (
    <OfferCard alignSelf="stretch" mh="m" mb="m" testID="retailer-notice">
      {lines.map((line, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: lines have their place only.
        <StyledText key={index} style={style} testID="retailer-notice-line">
          {line || ' '}
        </StyledText>
      ))}
    </OfferCard>
  );
}

/** As high as the kit's own lines are for their size. */
const LINE_HEIGHT = 1.375;

function styleOf({ color, fontSize, fontBold, fontItalic }: RetailerNotices): TextStyle {
  return {
    ...(color && { color }),
    ...(fontSize && { fontSize, lineHeight: LINE_HEIGHT * fontSize }),
    ...(fontBold && { fontFamily: FONT_CIRCULAR_BOLD }),
    ...(fontItalic && { fontFamily: FONT_CIRCULAR_MEDIUM_ITALIC }),
  };
}
