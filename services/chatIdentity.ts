import { liveChat } from '@/platform/liveChat';

const ALREADY_KNOWN = '3002';

interface ChatCustomer {
  userId: string;
  email: string;
  /** Proves to the live chat who the customer is. The back end makes it. */
  userHash: string;
}

/** Each log-in or log-out waits for the one before: a slow log-in must not end after the log-out that follows it. */
let last: Promise<void> = Promise.resolve();

function inTurn(step: () => Promise<void>): Promise<void> {
  last = last.then(step, step);
  return last;
}

/** Tells the live chat who has signed in. */
export const chatIdentify = (customer: ChatCustomer) => inTurn(() => logIn(customer));

/** Has the live chat forget the customer. */
export const chatLogout = () => inTurn(liveChat.logout);

async function logIn({ userHash, ...user }: ChatCustomer) {
  await liveChat.setUserHash(userHash);
  try {
    await liveChat.login(user);
  } catch (error) {
    if ((error as { code?: string }).code !== ALREADY_KNOWN) throw error;
  }
}
