import { pick } from '../retailers/traits.ts';

export interface Palette {
  /** The light background of a picture. */
  ground: string;
  /** The dark colour, which stands out most. */
  deep: string;
  accent: string;
  /** Stands out more than `ground`, and less than `accent`. */
  soft: string;
}

const PALETTES: Palette[] = [
  { ground: '#e6f0e8', deep: '#174a38', accent: '#f2a25c', soft: '#a9cdb4' },
  { ground: '#fdece4', deep: '#2b2d42', accent: '#ee6c4d', soft: '#f6bda7' },
  { ground: '#f3e9f5', deep: '#4a2053', accent: '#e3a93b', soft: '#cfaed6' },
  { ground: '#e5eff8', deep: '#123a5e', accent: '#f4b942', soft: '#a6c8e6' },
  { ground: '#fbf1d9', deep: '#5b3a1e', accent: '#2f8f83', soft: '#ebcf8e' },
  { ground: '#e3f3f2', deep: '#0f4c55', accent: '#f0736a', soft: '#9dd3cf' },
  { ground: '#fbe9ee', deep: '#6b1d3c', accent: '#3f8f6b', soft: '#eeb3c4' },
  { ground: '#eeeefb', deep: '#2e2f7a', accent: '#f2917b', soft: '#bcbdec' },
  { ground: '#f1f4dd', deep: '#3d4a17', accent: '#d9663b', soft: '#cbd58c' },
  { ground: '#f4ece3', deep: '#1f2a33', accent: '#c8553d', soft: '#d9bfa3' },
  { ground: '#e8f6ec', deep: '#0b5d3f', accent: '#6a5acd', soft: '#a5dcb9' },
  { ground: '#fff0dc', deep: '#7a2e12', accent: '#1f7a8c', soft: '#f7c98b' },
  { ground: '#eaf1f4', deep: '#23424f', accent: '#e8a0a8', soft: '#b3cbd5' },
  { ground: '#f6e8e2', deep: '#7c2d3a', accent: '#e0a458', soft: '#e3b8a8' },
];

export const paletteOf = (name: string): Palette => pick(PALETTES, name, 'colours');
