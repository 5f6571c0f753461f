import { answerWith } from '@/testing/backEndAnswers';
import { client } from './clients';

test('what comes as null is missing, but for the fee of a shop', async () => {
  const shop = { name: 'Corner Shop', logo: null, fees: { online: null }, offers: [{ terms: null }] };
  answerWith({ 'GET /shop': { data: shop } });
  const { data } = await client.get('/shop');
  expect(data).toStrictEqual({ name: 'Corner Shop', fees: { online: null }, offers: [{}] });
});
