// Turns the drawings in shared/assets/drawings into the pictures that the app loads.
import { globSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { chromium } from '@playwright/test';
import { launchOptions } from './browser.ts';
import { root } from './run.ts';

const DRAWINGS = path.join(root, 'shared/assets/drawings');
const IMAGES = path.join(root, 'shared/assets/img');

const fonts = ['Medium', 'Bold', 'Black', 'Black_Italic'].map((cut) => {
  const data = readFileSync(path.join(root, `shared/assets/fonts/Figtree_${cut}.ttf`)).toString('base64');
  const weight = { Medium: 500, Bold: 700 }[cut] ?? 900;
  const style = cut.endsWith('Italic') ? 'italic' : 'normal';
  return `@font-face { font-family: Figtree; font-weight: ${weight}; font-style: ${style}; src: url(data:font/ttf;base64,${data}) }`;
});

function pictureOf(drawing: string): string {
  const name = path.basename(drawing, '.svg');
  return name === 'varbo-card-placeholder'
    ? path.join(IMAGES, name, 'img.png')
    : path.join(IMAGES, path.dirname(drawing), `${name}.png`);
}

const browser = await chromium.launch(launchOptions);
const page = await browser.newPage({ viewport: { width: 1200, height: 1800 } });
for (const drawing of globSync('**/*.svg', { cwd: DRAWINGS })) {
  const svg = readFileSync(path.join(DRAWINGS, drawing), 'utf8');
  await page.setContent(`<style>${fonts.join('')} body { margin: 0 }</style>${svg}`);
  await page.evaluate(() => document.fonts.ready);
  await page.locator('svg').screenshot({ path: pictureOf(drawing), omitBackground: true });
}
await browser.close();
