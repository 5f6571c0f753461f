import { answerWith } from '@/testing/backEndAnswers';
import { client } from './clients';

test('a field that comes as null is left out of the answer, but not within fees', async () => {
  const shop = { name: 'Shop', logo: null, fees: { online: null }, offers: [{ terms: null, fees: null }] };
  answerWith({ 'GET /shop': { data: shop } });
  const { data } = await client.get('/shop');
  expect(data).toStrictEqual({ name: 'Shop', fees: { online: null }, offers: [{ fees: null }] });
});
