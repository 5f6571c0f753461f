import { answerWith } from '@/testing/backEndAnswers';
import { authClient, client, outsideClient, vgsClient } from './clients';

test('a field that comes as null is left out of the answer, but not within fees', async () => {
  const shop = { name: 'Shop', logo: null, fees: { online: null }, offers: [{ terms: null, fees: null }] };
  answerWith({ 'GET /shop': { data: shop } });
  const { data } = await client.get('/shop');
  expect(data).toStrictEqual({ name: 'Shop', fees: { online: null }, offers: [{ fees: null }] });
});

const PAGE = '\n<!DOCTYPE html><title>Back soon</title>';

test.each([
  ['a page', PAGE],
  ['a page in place of a document', new TextEncoder().encode(PAGE).buffer],
])('%s is no answer if its status is a success, and else a refusal', async (_, data) => {
  answerWith({ 'GET /shop': { data }, 'GET /gone': { status: 404, data } });
  const failure = (asked: Promise<unknown>) =>
    asked.catch(({ message, response }) => [message, response?.status]);
  for (const each of [client, authClient, vgsClient, outsideClient]) {
    expect(await failure(each.get('/shop'))).toEqual(['A web page came in place of an answer', undefined]);
    expect(await failure(each.get('/gone'))).toEqual(['Request failed with status code 404', 404]);
  }
});

test.each(['', 'Sent', new TextEncoder().encode('%PDF-1.7').buffer])(
  'another body than a record comes as it is (%#)',
  async (data) => {
    answerWith({ 'GET /shop': { data } });
    expect((await client.get('/shop')).data).toBe(data);
  },
);
