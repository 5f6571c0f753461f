import { createPhone } from '../testing/createPhone.ts';

const AMELIA = '/help/messenger/ios-1001';

test('a message from support is unread until the customer opens the chat', async () => {
  const { ask } = createPhone();
  const unread = async () => (await ask('GET', `${AMELIA}/unread`)).body.count;
  await ask('POST', AMELIA, { body: { text: 'Where is my <refund>?' } });
  expect(await unread()).toBe(0);
  const answer = { emailId: 'amelia@varbo.example', text: 'On its way' };
  await ask('POST', '/sandbox/support-messages', { body: answer });
  expect(await unread()).toBe(1);
  const { text } = await ask('GET', AMELIA);
  expect(text).toContain('Where is my &lt;refund>?');
  expect(text).toContain(answer.text);
  expect(await unread()).toBe(0);
  expect((await ask('GET', '/help/messenger/ios-1')).status).toBe(404);
});
