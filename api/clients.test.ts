import { answerWith } from '@/testing/backEndAnswers';
import { client } from './clients';

test('what comes as null is missing, but for fees', async () => {
  const shop = { name: 'Shop', logo: null, fees: { online: null }, offers: [{ terms: null, fees: null }] };
  answerWith({ 'GET /shop': { data: shop } });
  const { data } = await client.get('/shop');
  expect(data).toStrictEqual({ name: 'Shop', fees: { online: null }, offers: [{ fees: null }] });
});
