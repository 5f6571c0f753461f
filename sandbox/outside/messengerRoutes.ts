import { userHashesOf } from '../customers/userHashes.ts';
import { done, html, json, refuse } from '../http/answers.ts';
import { filled, readBody } from '../http/readBody.ts';
import type { Call, Routes } from '../http/routes.ts';
import { drawMessenger } from '../pages/messenger.ts';
import { type Conversation, findCustomer, type SandboxState } from '../state.ts';

/** The live chat. The hash in the path says, and proves, which customer is writing. */
export const messengerRoutes: Routes = {
  'GET /help/messenger/{hash}': (call) => {
    const conversation = customersConversation(call);
    conversation.isUnread = false;
    return html(drawMessenger(conversation));
  },
  'POST /help/messenger/{hash}': (call) => {
    const { text } = readBody(call.body, { text: filled });
    customersConversation(call).messages.push({ from: 'customer', text });
    return done();
  },
  'GET /help/messenger/{hash}/unread': (call) =>
    json({ count: customersConversation(call).isUnread ? 1 : 0 }),

  /** Support writes to a customer. */
  'POST /sandbox/support-messages': ({ state, body }) => {
    const { emailId, text } = readBody(body, { emailId: filled, text: filled });
    const { id } =
      findCustomer(state, emailId) ?? refuse(404, 'unknown-customer', `Nobody is called ${emailId}`);
    const conversation = conversationWith(state, id);
    conversation.messages.push({ from: 'support', text });
    conversation.isUnread = true;
    return done();
  },
};

function customersConversation({ state, params: { hash = '' } }: Call): Conversation {
  const customer = Object.values(state.customers).find(({ id }) =>
    Object.values(userHashesOf(id)).includes(hash),
  );
  return customer
    ? conversationWith(state, customer.id)
    : refuse(404, 'unknown-person', 'The chat does not know who this is');
}

function conversationWith(state: SandboxState, customerId: number): Conversation {
  state.conversations[customerId] ??= { messages: [], isUnread: false };
  return state.conversations[customerId];
}
