import { guarded } from './guarded';
import { offerAtConsole, tell } from './journal';
import { localOrigin } from './localOrigin';
import { hideLocalPage, showLocalPage } from './localPage';

const SDK = 'liveChat';

export interface LiveChatUser {
  name?: string;
  phone?: string;
  email?: string;
  userId?: string;
  /** In seconds since 1970. */
  signedUpAt?: number;
  customAttributes?: Record<string, unknown>;
}

export interface HelpArticle {
  id: string;
  title: string;
  summary: string;
}

/** The customer, as the app has last named them to the chat. Undefined if nobody is signed in. */
let userHash: string | undefined;
let userEmail: string | undefined;

export const liveChat = guarded(SDK, {
  async initialise(apiKey: string | undefined, appId: string | undefined): Promise<void> {
    tell(SDK, 'initialise', apiKey, appId);
    if (!apiKey || !appId) throw new Error('The live chat needs an API key and an app id');
  },
  async setUserHash(hash: string): Promise<void> {
    tell(SDK, 'setUserHash', hash);
    userHash = hash;
  },
  /** The vendor's SDK fails here with the code "3002" if the user is already known. */
  async login(user: { userId: string; email: string }): Promise<void> {
    tell(SDK, 'login', user);
    userEmail = user.email;
  },
  /** Lets somebody without an account use the chat too. */
  async loginUnidentified(): Promise<void> {
    tell(SDK, 'loginUnidentified');
  },
  async updateUser(user: LiveChatUser): Promise<void> {
    tell(SDK, 'updateUser', user);
  },
  async sendToken(pushToken: string): Promise<void> {
    tell(SDK, 'sendToken', pushToken);
  },
  async logout(): Promise<void> {
    userHash = undefined;
    userEmail = undefined;
    hideLocalPage();
    tell(SDK, 'logout');
  },
  /** Opens the messenger over the app. */
  async present(): Promise<void> {
    tell(SDK, 'present');
    await showMessenger();
  },
  /** Opens the messenger at the earlier messages. */
  async presentMessages(): Promise<void> {
    tell(SDK, 'presentMessages');
    await showMessenger();
  },
  async getUnreadConversationCount(): Promise<number> {
    tell(SDK, 'getUnreadConversationCount');
    if (!userHash) return 0;
    const { count } = await ask<{ count: number }>(`messenger/${encodeURIComponent(userHash)}/unread`);
    return count;
  },
  /** Opens an article of the help centre over the app. */
  async presentArticle(articleId: string): Promise<void> {
    tell(SDK, 'presentArticle', articleId);
    await showHelpPage(`articles/${encodeURIComponent(articleId)}`);
  },
  /** Takes one id on an iPhone, and a list of them on Android. */
  async presentCollection(collection: string | string[]): Promise<void> {
    tell(SDK, 'presentCollection', collection);
    await showHelpPage(`collections/${encodeURIComponent(String(collection))}`);
  },
  async searchHelpCenter(text: string): Promise<HelpArticle[]> {
    tell(SDK, 'searchHelpCenter', text);
    return ask(`articles?search=${encodeURIComponent(text)}`);
  },
});

const showHelpPage = (path: string, title = 'Help centre') => showLocalPage(`help/${path}`, title);

const showMessenger = () => showHelpPage(`messenger/${encodeURIComponent(userHash ?? 'nobody')}`, 'Messages');

async function ask<Answer>(path: string): Promise<Answer> {
  const answer = await fetch(`${localOrigin()}/help/${path}`);
  if (!answer.ok) throw new Error(`The help centre answered ${answer.status}`);
  return answer.json();
}

/** Support writes to the customer who uses the app: `varbo.writeAsSupport('How can we help?')` */
async function writeAsSupport(text: string) {
  const body = JSON.stringify({ emailId: userEmail, text });
  const headers = { 'content-type': 'application/json' };
  const answer = await fetch(`${localOrigin()}/sandbox/support-messages`, { method: 'POST', headers, body });
  if (!answer.ok) throw new Error('Nobody whom support knows uses the app');
}

offerAtConsole({ writeAsSupport });
