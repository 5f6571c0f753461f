import { guarded } from './guarded';
import { showHelpPage } from './helpPage';
import { tell } from './journal';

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

const ARTICLES: HelpArticle[] = [
  {
    id: '4101',
    title: 'Why was my purchase declined?',
    summary: 'What to check when a payment does not go through.',
  },
  { id: '4105', title: 'Signing up', summary: 'What you need to open an account.' },
  {
    id: '4106',
    title: 'Overdue payments',
    summary: 'What happens when a payment is late and how to catch up.',
  },
  { id: '4108', title: 'Raising your credit limit', summary: 'How your limit is set and how it grows.' },
  {
    id: '4109',
    title: 'How rewards work',
    summary: 'Earn on every purchase and spend what you have earned.',
  },
  { id: '4111', title: 'Refunds', summary: 'When a refund arrives and what it does to your instalments.' },
];

export const liveChat = guarded(SDK, {
  async initialise(apiKey: string | undefined, appId: string | undefined): Promise<void> {
    tell(SDK, 'initialise', apiKey, appId);
    if (!apiKey || !appId) throw new Error('The live chat needs an API key and an app id');
  },
  async setUserHash(hash: string): Promise<void> {
    tell(SDK, 'setUserHash', hash);
  },
  /** Fails with the code "3002" when the user is already known. */
  async login(user: { userId: string; email: string }): Promise<void> {
    tell(SDK, 'login', user);
  },
  async updateUser(user: LiveChatUser): Promise<void> {
    tell(SDK, 'updateUser', user);
  },
  async sendToken(pushToken: string): Promise<void> {
    tell(SDK, 'sendToken', pushToken);
  },
  async logout(): Promise<void> {
    tell(SDK, 'logout');
  },
  /** Opens the messenger over the app. */
  async present(): Promise<void> {
    tell(SDK, 'present');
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
    const wanted = text.trim().toLowerCase();
    return ARTICLES.filter(({ title, summary }) => `${title} ${summary}`.toLowerCase().includes(wanted));
  },
});
