import { breakLines } from './typesetting.ts';

export interface PdfDocument {
  title: string;
  subtitle: string;
  /** Pairs of a label and its value, which are shown as a table. */
  facts: [string, string][];
  sections: { heading: string; paragraphs: string[] }[];
}

/** Pages are as narrow as a phone, since customers read agreements on one. */
const PAGE = { width: 340, height: 620, margin: 20, top: 556, bottom: 56 };
const TEXT_WIDTH = PAGE.width - 2 * PAGE.margin;
const VALUE_X = 125;
const GREEN = '0.09 0.29 0.22';
const GREY = '0.42 0.46 0.45';
const BLACK = '0.13 0.16 0.17';

interface Line {
  /** Gives the PDF commands that draw this line at the height `y`. */
  draw: (y: number) => string;
  height: number;
}

/** A PDF file with as many pages as the text takes. */
export function writePdf(document: PdfDocument): Uint8Array {
  const pages = breakPages(layOut(document));
  const contents = pages.map((commands, index) => commands + drawFrame(index + 1, pages.length));
  const firstPage = 5;
  const pageIds = contents.map((_, index) => firstPage + 2 * index);
  const font = (name: string) => `<</Type/Font/Subtype/Type1/BaseFont/${name}/Encoding/WinAnsiEncoding>>`;
  return assemble([
    '<</Type/Catalog/Pages 2 0 R>>',
    `<</Type/Pages/Count ${pages.length}/Kids[${pageIds.map((id) => `${id} 0 R`).join(' ')}]>>`,
    font('Helvetica'),
    font('Helvetica-Bold'),
    ...contents.flatMap((content, index) => [
      `<</Type/Page/Parent 2 0 R/MediaBox[0 0 ${PAGE.width} ${PAGE.height}]` +
        `/Resources<</Font<</F1 3 0 R/F2 4 0 R>>>>/Contents ${firstPage + 2 * index + 1} 0 R>>`,
      `<</Length ${content.length}>>\nstream\n${content}\nendstream`,
    ]),
  ]);
}

function layOut({ title, subtitle, facts, sections }: PdfDocument): Line[] {
  return [
    ...paragraph(title, { size: 22, bold: true, colour: GREEN, after: 6 }),
    ...paragraph(subtitle, { size: 12, colour: GREY, after: 18 }),
    ...facts.flatMap(fact),
    ...sections.flatMap(({ heading, paragraphs }, index) => [
      { height: 16, draw: () => '' },
      ...paragraph(`${index + 1}. ${heading}`, { size: 15, bold: true, colour: GREEN, after: 4 }),
      ...paragraphs.flatMap((text) => paragraph(text, { size: 12, colour: BLACK, after: 8 })),
    ]),
  ];
}

/** One row of the table of facts, with a thin rule below it. */
function fact([label, value]: [string, string]): Line[] {
  const style = { size: 12, bold: true, colour: BLACK };
  const lines = breakLines(value, ordinarySize(style), PAGE.width - PAGE.margin - VALUE_X);
  return lines.map((text, index) => {
    const isLast = index === lines.length - 1;
    const underline = (y: number) =>
      `0.87 0.9 0.89 RG 0.6 w ${PAGE.margin} ${y - 8} m ${PAGE.width - PAGE.margin} ${y - 8} l S\n`;
    return {
      height: isLast ? 25 : 16,
      draw: (y) =>
        (index === 0 ? show(label, { x: PAGE.margin, y, size: 12, colour: GREY }) : '') +
        show(text, { ...style, x: VALUE_X, y }) +
        (isLast ? underline(y) : ''),
    };
  });
}

interface Style {
  size: number;
  bold?: boolean;
  colour: string;
}

/** Bold letters are wider. To measure them, they count as ordinary letters of a larger size. */
const ordinarySize = ({ size, bold }: Style) => (bold ? size * 1.1 : size);

function paragraph(text: string, { after, ...style }: Style & { after: number }): Line[] {
  const lines = breakLines(text, ordinarySize(style), TEXT_WIDTH);
  return lines.map((line, index) => ({
    height: style.size * 1.45 + (index === lines.length - 1 ? after : 0),
    draw: (y) => show(line, { ...style, x: PAGE.margin, y }),
  }));
}

function breakPages(lines: Line[]): string[] {
  const pages = [''];
  let y = PAGE.top;
  for (const { draw, height } of lines) {
    if (y < PAGE.bottom) {
      pages.push('');
      y = PAGE.top;
    }
    pages[pages.length - 1] += draw(y);
    y -= height;
  }
  return pages;
}

function drawFrame(page: number, pages: number): string {
  const footer = { y: 28, size: 10, colour: GREY };
  return (
    `${GREEN} rg 0 ${PAGE.height - 34} ${PAGE.width} 34 re f\n` +
    show('varbo', { x: PAGE.margin, y: PAGE.height - 22, size: 13, bold: true, colour: '1 1 1' }) +
    show(`Page ${page} of ${pages}`, { ...footer, x: PAGE.margin })
  );
}

function show(text: string, { x, y, size, bold, colour }: Style & { x: number; y: number }): string {
  return `BT /${bold ? 'F2' : 'F1'} ${size} Tf ${colour} rg ${x} ${y.toFixed(1)} Td (${encode(text)}) Tj ET\n`;
}

/** Latin-1 lacks these characters, so they are written as their codes in the fonts' encoding. */
const SPECIAL: Record<string, string> = { '€': '\\200', '‘': '\\221', '’': '\\222', '–': '\\226' };

const encode = (text: string): string =>
  text.replace(/[\\()]/g, '\\$&').replace(/[€‘’–]/g, (letter) => SPECIAL[letter] ?? '');

/** Numbers the objects from 1 and lists where each begins. */
function assemble(objects: string[]): Uint8Array {
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}`;
  const trailer = `trailer\n<</Size ${objects.length + 1}/Root 1 0 R>>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(file + table + trailer, 'latin1');
}
