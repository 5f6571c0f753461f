import settings from '../../settings/local.json' with { type: 'json' };
import { createPhone } from '../testing/createPhone.ts';

test.each(Object.entries(settings.app.HELP_CENTRE))('there are help pages for %s', async (_, { GB, US }) => {
  const { ask } = createPhone();
  for (const id of [GB, US]) {
    const article = await ask('GET', `/help/articles/${id}`);
    const collection = await ask('GET', `/help/collections/${id}`);
    expect([article.status, collection.status]).toContain(200);
  }
});

test('every help article opens and is found by its title, and common searches find something', async () => {
  const { ask } = createPhone();
  const { body: articles } = await ask('GET', '/help/articles');
  expect(articles.length).toBeGreaterThan(20);
  for (const { id, title } of articles) {
    const { body: found } = await ask('GET', `/help/articles?search=${encodeURIComponent(title)}`);
    expect(found).toContainEqual(expect.objectContaining({ id, title }));
    expect((await ask('GET', `/help/articles/${id}`)).text).toContain('<h1>');
  }
  const top = ['How to use Varbo', 'Activate card', 'Close account', "Can't pay back", 'Linking debit card'];
  for (const phrase of top) {
    const { body: found } = await ask('GET', `/help/articles?search=${encodeURIComponent(phrase)}`);
    expect([phrase, found.length]).not.toEqual([phrase, 0]);
  }
});
