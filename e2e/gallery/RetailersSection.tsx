/*
 * Shows retailer circles and icons in several sizes: with a logo, without one, and with image data
 * that can't be decoded. The logo is drawn inline, so it needs no network.
 */
import { Box } from '@/ui/layout/Box';
import { CircleRetailer } from '@/ui/retailer/CircleRetailer';
import { RetailerIcon } from '@/ui/retailer/RetailerIcon';
import { Section } from './Section';

const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 90 60"><rect width="90" height="60" fill="#3F66FF"/><text x="45" y="38" font-size="22" font-family="sans-serif" font-weight="bold" text-anchor="middle" fill="#FFF">SHOP</text></svg>`;
/**
 * The encoding is needed because the drawing has `#` in its colours. Left as it is, the first one
 * would start a URL fragment and cut off the rest of the image.
 */
const logo = `data:image/svg+xml,${encodeURIComponent(drawing)}`;

export const RetailersSection = () => (
  <Section title="Retailers">
    <Box horizontal gap={16} alignItems="flex-start">
      <CircleRetailer logo={logo} name="Corner Shop" location="gallery" size={56} />
      <CircleRetailer name="A shop with a long name" location="gallery" size={74} />
      <CircleRetailer logo="data:image/png,broken" name="Broken" location="gallery" size={56} />
    </Box>
    <Box horizontal gap={16} centered>
      <RetailerIcon imageUrl={logo} size={48} />
      <RetailerIcon varboAnywhere size={24} />
      <RetailerIcon varboAnywhere size={56} />
    </Box>
  </Section>
);
