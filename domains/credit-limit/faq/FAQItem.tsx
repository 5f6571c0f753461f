import type { MessageDescriptor } from 'react-intl';
import { Image } from 'react-native';
import styled from 'styled-components/native';
import { mixpanelTrack } from '@/services/analytics';
import type { HelpCentrePage } from '@/shared/config/settingsTypes';
import { varboHealthFaqBackground } from '@/shared/domain/images';
import { TrackingDomain, TrackingEventType, TrackingFeature } from '@/shared/domain/tracking';
import { colors, generateOpacity } from '@/shared/theme/colors';
import { PictureButton } from '@/ui/controls/PictureButton';
import { useIntercom } from '@/ui/help/useIntercom';
import { Box } from '@/ui/layout/Box';
import { AbsoluteFillStyle } from '@/ui/layout/styleFragments';
import { FormattedMessage } from '@/ui/text/FormattedMessage';

interface FAQItemProps {
  titleMessage: MessageDescriptor;
  articleName: HelpCentrePage;
  /** From 0 to 3. Each shows another quarter of the picture. */
  number: number;
  /** In points. */
  size: number;
}

/** The width and height of a tile, in points at the usual text size. */
export const TILE_SIZE = 110;
/** How many times as large as a tile the picture is. */
const PICTURE = 184 / TILE_SIZE;

/** A question that leads to its article. */
export function FAQItem({ titleMessage, articleName, number, size }: FAQItemProps) {
  const { openIntercomArticle } = useIntercom();
  const open = () => {
    openIntercomArticle({ articleName });
    mixpanelTrack(`${TrackingFeature.LINE_BUILDER}_faq_${number + 1}`, {
      event_type: TrackingEventType.BUTTON_TAP,
      feature: TrackingFeature.LINE_BUILDER,
      domain: TrackingDomain.NEW_CUSTOMER,
    });
  };
  const quarter = {
    justifyContent: number % 2 === 0 ? 'flex-end' : 'flex-start',
    alignItems: number < 2 ? 'flex-end' : 'flex-start',
  } as const;
  return (
    <FAQContainer onPress={open} style={{ width: size, height: size }} testID={`faq-item-${number}`}>
      <FAQBackgroundContainer {...quarter}>
        <FAQBackground style={{ width: size * PICTURE, height: size * PICTURE }} />
        <FAQBackgroundContainerOverlay />
      </FAQBackgroundContainer>
      <FormattedMessage {...titleMessage} type="CaptionBold" color="white" />
    </FAQContainer>
  );
}

const FAQContainer = styled(PictureButton)`
  justify-content: flex-end;
  padding: 10px;
  border-radius: 12px;
`;

const FAQBackgroundContainer = styled(Box)`
  ${AbsoluteFillStyle}
  overflow: hidden;
  border-radius: 12px;
  background-color: ${colors.forestGreen};
`;

const FAQBackground = styled(Image).attrs({ source: varboHealthFaqBackground })``;

const FAQBackgroundContainerOverlay = styled(Box)`
  ${AbsoluteFillStyle}
  background-color: ${generateOpacity(colors.slate, 0.15)};
`;
