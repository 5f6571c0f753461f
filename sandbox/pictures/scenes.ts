import type { Shop } from '../retailers/createShop.ts';
import { pick } from '../retailers/traits.ts';
import { APP_MOTIFS } from './appMotifs.ts';
import { CATEGORY_MOTIFS } from './categoryMotifs.ts';
import { type Palette, paletteOf } from './palettes.ts';
import { SUBCATEGORY_MOTIFS } from './subcategoryMotifs.ts';
import { escapeText, svg } from './svg.ts';

interface Size {
  width: number;
  height: number;
}

/** A shop's picture. Its logo and name stand beside it, so it shows neither. */
export function drawShopWindow(shop: Shop): string {
  const size = { width: 720, height: 390 };
  const colours = paletteOf(shop.name);
  return svg(
    size.width,
    size.height,
    drawRoom(shop.name, size, colours) +
      drawMotif([shop.subcategory, shop.category], colours, { x: 400, y: 50, height: 290 }),
  );
}

const POSTER_HEIGHT = 400;

/** A wide picture that names what it shows. */
export function drawPoster(title: string, line: string, themes: string[], height = POSTER_HEIGHT): string {
  const size = { width: 800, height };
  const colours = paletteOf(title);
  const lines = wrap(title, 11);
  const text = lines
    .map((words, index) => `<tspan x="56" dy="${index === 0 ? 0 : 58}">${escapeText(words)}</tspan>`)
    .join('');
  return svg(
    size.width,
    size.height,
    `${drawRoom(title, size, colours)}<g transform="translate(0 ${(height - POSTER_HEIGHT) / 2})">
    ${drawMotif(themes, colours, { x: 490, y: 60, height: 280 })}
    <text y="${205 - 29 * (lines.length - 1)}" font-family="Georgia,serif" font-weight="700" font-size="52" fill="${colours.deep}">${text}</text>
    <text x="58" y="${250 + 29 * (lines.length - 1)}" font-family="Avenir Next,Helvetica Neue,Arial,sans-serif" font-size="25" fill="${colours.deep}">${escapeText(line)}</text></g>`,
  );
}

export function drawTile(themes: string[]): string {
  const size = { width: 315, height: 219 };
  return drawMotifIn(themes.join(' '), themes, size, { x: 78, y: 30, height: 160 });
}

export function drawIllustration(name: string, themes: string[], x = 200): string {
  const size = { width: 720, height: 520 };
  return drawMotifIn(name, themes, size, { x, y: 133, height: 320 });
}

function drawMotifIn(name: string, themes: string[], size: Size, place: Place): string {
  const colours = paletteOf(name);
  return svg(size.width, size.height, drawRoom(name, size, colours) + drawMotif(themes, colours, place));
}

const MOTIFS = { ...CATEGORY_MOTIFS, ...SUBCATEGORY_MOTIFS, ...APP_MOTIFS };

interface Place {
  x: number;
  y: number;
  height: number;
}

/** Draws the first of the themes that there is a drawing for. */
function drawMotif(themes: string[], colours: Palette, { x, y, height }: Place): string {
  const [draw] = themes.flatMap((theme) => MOTIFS[theme] ?? []);
  return draw ? `<g transform="translate(${x} ${y}) scale(${height / 200})">${draw(colours)}</g>` : '';
}

type Room = (size: Size, colours: Palette) => string;

const ROOMS: Room[] = [
  ({ width, height }, { soft }) =>
    `<circle cx="${width * 0.76}" cy="${height * 0.5}" r="${height * 0.44}" fill="${soft}" opacity=".55"/>`,
  ({ width, height }, { soft }) =>
    `<path d="M${width * 0.52} ${height}V${height * 0.5}a${width * 0.22} ${width * 0.22} 0 0 1 ${width * 0.44} 0V${height}z" fill="${soft}" opacity=".55"/>`,
  ({ width, height }, { soft }) =>
    `<path d="M0 ${height * 0.62}Q${width * 0.3} ${height * 0.3} ${width * 0.6} ${height * 0.6}T${width} ${height * 0.4}V${height}H0z" fill="${soft}" opacity=".55"/>`,
  ({ width, height }, { soft }) =>
    [0.1, 0.3, 0.5, 0.7, 0.9]
      .map(
        (x) =>
          `<path d="M${width * x} 0h${width * 0.1}v${height}h-${width * 0.1}z" fill="${soft}" opacity=".35"/>`,
      )
      .join(''),
];

function drawRoom(name: string, size: Size, colours: Palette): string {
  const floor = size.height * 0.87;
  return `<rect width="${size.width}" height="${size.height}" fill="${colours.ground}"/>
    ${pick(ROOMS, name, 'room')(size, colours)}
    <rect y="${floor}" width="${size.width}" height="${size.height - floor}" fill="${colours.soft}"/>`;
}

function wrap(text: string, length: number): string[] {
  const lines: string[] = [];
  for (const word of text.split(' ')) {
    const longer = `${lines.at(-1)} ${word}`;
    if (lines.length > 0 && longer.length <= length) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  return lines;
}
