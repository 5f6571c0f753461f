import { globSync, readFileSync } from 'node:fs';

/** Each area may import those before it. Areas that aren't named may import all of these, but not each other. */
const ORDER = [
  'card',
  'enable-card',
  'storefront',
  'retailer',
  'three-ds',
  'pay-now',
  'purchases',
  'address',
  'onboarding',
  'lock',
  'dashboard',
  'account',
];

const placeOf = (area = '') => (ORDER.includes(area) ? ORDER.indexOf(area) : ORDER.length);

test('no area imports one that comes after it', () => {
  const files = globSync('*/**/*.{ts,tsx}', { cwd: __dirname }).filter((file) => !file.includes('.test.'));
  const wrong = files.flatMap((file) => {
    const [area] = file.split('/');
    const imports = readFileSync(`${__dirname}/${file}`, 'utf8').matchAll(/'@\/domains\/([^/']+)/g);
    return [...imports]
      .filter(([, other]) => placeOf(other) >= placeOf(area))
      .map(([name]) => `${file}: ${name}`);
  });
  expect(files.length).toBeGreaterThan(0);
  expect(wrong).toEqual([]);
});
