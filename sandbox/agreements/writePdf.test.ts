import { writePdf } from './writePdf.ts';

test('the table at the end of a PDF says where each of its objects begins', () => {
  const paragraph = 'You (the customer) pay £2 or €2 on each day – and nothing more. '.repeat(12).trim();
  const file = Buffer.from(
    writePdf({
      title: 'Agreement',
      subtitle: 'Version 1.0.0',
      facts: [['Customer', 'Seán O’Neill']],
      sections: Array(9).fill({ heading: 'Terms', paragraphs: [paragraph, paragraph] }),
    }),
  ).toString('latin1');

  const table = file.slice(Number(/startxref\n(\d+)\n%%EOF\n$/.exec(file)?.[1]));
  const places = [...table.matchAll(/^(\d{10}) 00000 n $/gm)].map(([, place]) => Number(place));
  expect(places.map((place) => file.slice(place).split(' obj')[0])).toEqual(
    places.map((_, index) => `${index + 1} 0`),
  );
  const streams = [...file.matchAll(/Length (\d+)>>\nstream\n(.*?)\nendstream/gs)];
  expect(streams.length).toBeGreaterThan(1);
  for (const [, length, content] of streams) expect(content).toHaveLength(Number(length));
  expect(file).toContain('(Se\u00e1n O\\222Neill)');
  expect(file).toContain('You \\(the customer\\) pay \u00a32 or \\2002');
});
