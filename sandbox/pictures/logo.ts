import { pick } from '../retailers/traits.ts';
import { type Palette, paletteOf } from './palettes.ts';
import { escapeText, svg } from './svg.ts';

const FACES = [
  'font-family="Georgia,serif" font-weight="700"',
  'font-family="Georgia,serif" font-style="italic"',
  'font-family="Avenir Next,Futura,Century Gothic,sans-serif" font-weight="700"',
  'font-family="Helvetica Neue,Arial,sans-serif" font-weight="800"',
];

/**
 * A shape behind a logo's initials, in a square of 200. The corners may not show, since logos are often cut to a
 * circle.
 */
type Sign = (colours: Palette) => string;

const SIGNS: Sign[] = [
  () => '',
  ({ accent }) => `<circle cx="100" cy="100" r="62" fill="${accent}"/>`,
  ({ soft }) => `<circle cx="100" cy="100" r="66" fill="none" stroke="${soft}" stroke-width="6"/>`,
  ({ accent }) => `<path d="M48 152V96a52 52 0 0 1 104 0v56z" fill="${accent}"/>`,
  ({ accent }) =>
    `<rect x="56" y="56" width="88" height="88" rx="10" transform="rotate(45 100 100)" fill="${accent}"/>`,
  ({ accent, soft }) =>
    `<path d="M100 34a66 66 0 0 1 0 132z" fill="${accent}"/><path d="M100 34a66 66 0 0 0 0 132z" fill="${soft}" opacity=".45"/>`,
  ({ accent }) =>
    [0, 60, 120]
      .map(
        (turn) =>
          `<ellipse cx="100" cy="100" rx="70" ry="34" transform="rotate(${turn} 100 100)" fill="${accent}"/>`,
      )
      .join(''),
  ({ accent }) => `<path d="M58 142h84" stroke="${accent}" stroke-width="8" stroke-linecap="round"/>`,
];

/** The logo of a shop or a bank. */
export function drawLogo(name: string): string {
  const colours = paletteOf(name);
  return svg(200, 200, `<rect width="200" height="200" fill="${colours.deep}"/>${drawSign(name, colours)}`);
}

/** A bank's name in lettering of its own, for a white background. */
export function drawWordmark(name: string): string {
  const { deep, accent } = paletteOf(name);
  const [, first = name, rest = ''] = /^([^ ]+) ([^&]+)$/.exec(name) ?? [];
  const write = (text: string, y: number, size: number) =>
    `<text x="100" y="${y}" text-anchor="middle" font-size="${size}" fill="${deep}">${escapeText(text)}</text>`;
  return svg(
    200,
    100,
    `<g ${pick(FACES, name, 'face')}>${write(first, rest ? 46 : 58, 28)}${write(rest, 74, 22)}</g>
    <path d="M84 ${rest ? 88 : 74}h32" stroke="${accent}" stroke-width="5" stroke-linecap="round"/>`,
  );
}

/** A logo's shape and initials, without the background. */
export function drawSign(name: string, colours: Palette): string {
  const initials = initialsOf(name);
  const size = [92, 92, 66, 46][initials.length];
  const face = pick(FACES, name, 'face');
  return `${pick(SIGNS, name, 'sign')(colours)}
    <text x="100" y="100" dy=".35em" text-anchor="middle" font-size="${size}" ${face} fill="#fff">${escapeText(initials)}</text>`;
}

/** "Alder & Wren" is "A&W", "Oddfellow Lane" is "O". */
function initialsOf(name: string): string {
  const [first = '', second = ''] = name.split(' & ');
  return second ? `${first.charAt(0)}&${second.charAt(0)}` : first.charAt(0);
}
