import type { LucideIconData } from 'lucide-react-native';
import { __iconData as shoppingCart } from 'lucide-react-native/icons/shopping-cart';
import type { GlyphShape } from './Glyph';

// Icons that the icon set lacks, drawn on its grid of 24 by 24.

/** A calendar page with `mark` drawn on it. The mark tells how long a customer takes to pay for a purchase. */
const payCalendar = (mark: string): LucideIconData => ({
  node: [
    ['rect', { key: 'page', x: 3, y: 4, width: 18, height: 18, rx: 2 }],
    ['path', { key: 'rings', d: 'M8 2v4M16 2v4' }],
    ['path', { key: 'head', d: 'M3 10h18' }],
    ['path', { key: 'mark', d: mark }],
  ],
});

export const payNow = payCalendar('m9 16 2 2 4-4');
export const payOverSixWeeks = payCalendar(
  'M13.2 12.8c-1.9.5-3 1.8-3 3.4a1.9 1.9 0 1 0 1.9-1.9c-.9 0-1.6.5-1.9 1.3',
);
export const payOverThreeMonths = payCalendar('M10.2 12.8h3.6l-2 2.3a1.8 1.8 0 1 1-1.8 2.6');

/** An icon within a ring, for the pictures that explain how a purchase goes. */
export const ringed = (icon: LucideIconData): GlyphShape => ({
  icon: { node: [...icon.node, ['circle', { key: 'ring', cx: 12, cy: 12, r: 23 }]] },
  viewBox: '-12 -12 48 48',
});

export const ringWithDot: LucideIconData = {
  node: [
    ['circle', { key: 'ring', cx: 12, cy: 12, r: 10 }],
    ['circle', { key: 'dot', cx: 12, cy: 12, r: 2.5, strokeWidth: 5 }],
  ],
};

/** The header's menu icon: its bars are wider than those of the set's own. */
export const menu: GlyphShape = {
  icon: { node: [['path', { key: 'bars', d: 'M1 6h22M1 12h22M1 18h22' }]] },
  viewBox: '0 5 24 14',
  strokeWidth: 1.7,
};

/** The cart's handle is a line, and stays one where the rest is filled. */
export const filledCart: GlyphShape = {
  icon: {
    node: shoppingCart.node.map(([shape, look], index) => [
      shape,
      index === 0 ? { ...look, fill: 'none' } : look,
    ]),
  },
  filled: [0, 1, 2, 3],
};

/** An awning, and below it the shop with its door. */
export const filledShop: GlyphShape = {
  icon: {
    node: [
      [
        'path',
        {
          key: 'awning',
          d: 'M5 2.5h14L22 8a2.5 2.5 0 0 1-5 0 2.5 2.5 0 0 1-5 0 2.5 2.5 0 0 1-5 0 2.5 2.5 0 0 1-5 0z',
        },
      ],
      ['path', { key: 'shop', d: 'M4 13.5h16v7a1 1 0 0 1-1 1h-4.5V17h-5v4.5H5a1 1 0 0 1-1-1z' }],
    ],
  },
  filled: [0, 1],
  strokeWidth: 1,
};

export const filledPersonWithQuestion: GlyphShape = {
  icon: {
    node: [
      ['circle', { key: 'head', cx: 9, cy: 8, r: 4 }],
      ['path', { key: 'body', d: 'M2 21a7 6 0 0 1 14 0z' }],
      [
        'path',
        { key: 'question', d: 'M16.5 5.3a2.6 2.6 0 1 1 3.9 2.2c-.9.5-1.3 1-1.3 2M19.1 13h.01', fill: 'none' },
      ],
    ],
  },
  filled: [0, 1, 2],
};
