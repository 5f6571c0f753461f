import settings from '../../settings/local.json' with { type: 'json' };
import { createPhone } from '../testing/createPhone.ts';

test.each(Object.entries(settings.app.HELP_CENTRE))('%s has its pages', async (_, { GB, US }) => {
  const { ask } = createPhone();
  for (const id of [GB, US]) {
    const article = await ask('GET', `/help/articles/${id}`);
    const collection = await ask('GET', `/help/collections/${id}`);
    expect([article.status, collection.status]).toContain(200);
  }
});
