import { FONT_CIRCULAR_BOLD, FONT_CIRCULAR_BOOK } from './fonts';

export const variant = (size: number, lineHeight: number, family: string) => ({
  'font-size': `${size}px`,
  'font-family': family,
  'line-height': `${lineHeight}px`,
});

const book = (size: number, lineHeight: number) => variant(size, lineHeight, FONT_CIRCULAR_BOOK);
const bold = (size: number, lineHeight: number) => variant(size, lineHeight, FONT_CIRCULAR_BOLD);

export const Typography = {
  XLargeTitle: bold(48, 58),
  XLargeTitleRegular: book(48, 58),
  LargeTitle: bold(34, 41),
  LargeTitleRegular: book(34, 41),
  Title1: bold(28, 35),
  Title1Regular: book(28, 35),
  Title2: bold(22, 28),
  Title2Regular: book(22, 28),
  Title3: bold(20, 24),
  Title3Regular: book(20, 24),
  Headline: book(18, 23),
  HeadlineBold: bold(18, 23),
  Body: book(16, 22),
  BodyBold: bold(16, 22),
  Subheadline: book(16, 20),
  SubheadlineBold: bold(16, 20),
  Caption: book(12, 16),
  CaptionBold: bold(12, 16),
  CaptionSmall: book(10, 16),
  CaptionSmallBold: bold(10, 16),
};

export type TypographyVariant = keyof typeof Typography;
