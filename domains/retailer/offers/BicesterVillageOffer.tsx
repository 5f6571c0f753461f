import { lazyComponent } from '@/ui/lazyComponent';
import { StyledText } from '@/ui/text/StyledText';
import { OfferCard } from './OfferCard';

// Loaded when it is needed: its parser is large, and few shops have such an offer.
const HtmlText = lazyComponent(() => import('./HtmlText'), 'HtmlText');

export const BicesterVillageOffer = ({ title, text }: { title?: string; text?: string }) => (
  <OfferCard testID="bicester-village-best-offer">
    <StyledText type="Title3" mb="s">
      {title}
    </StyledText>
    {text && <HtmlText html={text} />}
  </OfferCard>
);
