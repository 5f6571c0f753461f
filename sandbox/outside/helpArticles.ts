import settings from '../../settings/local.json' with { type: 'json' };

interface Article {
  title: string;
  text: string[];
}

interface Collection {
  title: string;
  /** The articles' keys in `ARTICLES`. */
  articles: string[];
}

/** The articles that the app opens, each by the name of the setting that holds its id. */
const ARTICLES: Record<string, Article> = {
  PURCHASE_DECLINED_BY_BANK_INTERCOM_ARTICLE_ID: {
    title: 'Your bank declined the purchase',
    text: [
      'We take the first instalment from your debit card while you pay. When your bank says no, the purchase fails.',
      'Check that there is enough money in your account and that the card is not blocked, then try again.',
    ],
  },
  PURCHASE_DECLINED_BY_GPS_INTERCOM_ARTICLE_ID: {
    title: 'Why was my purchase declined?',
    text: [
      'Most often the card was not unlocked for this shop, or the price was higher than your credit limit allows.',
      'Unlock your card for the shop in the app just before you pay.',
    ],
  },
  INTERCOM_SIGNING_UP_TO_VARBO_ARTICLE_ID: {
    title: 'Who can sign up?',
    text: [
      'You need to be 18 or over, live in a country that we serve and have a debit card in your own name.',
    ],
  },
  OVERDUE_DECLINE_INTERCOM_ID: {
    title: 'Overdue payments',
    text: [
      'You cannot make new purchases while a payment is overdue. Pay it in the app and your card works again at once.',
    ],
  },
  INTERCOM_HOW_TO_INCREASE_MY_CREDIT_LIMIT_ARTICLE_ID: {
    title: 'Raising your credit limit',
    text: [
      'Pay on time, connect your bank account and link a debit card. Your limit dial in the app shows what helps next.',
    ],
  },
  INTERCOM_HOW_DO_REWARDS_WORK_ARTICLE_ID: {
    title: 'How rewards work',
    text: [
      'Pay in full and earn points. A hundred points are worth one pound or dollar, and you can spend them on any purchase.',
    ],
  },
  INTERCOM_HOW_TO_ENABLE_MY_CARD_ARTICLE_ID: {
    title: 'Unlocking your card',
    text: [
      'Choose a shop, or any shop, in the app, choose how to pay and press unlock. The card then works for one purchase.',
    ],
  },
  EXPECTING_REFUND: {
    title: 'When does my refund arrive?',
    text: [
      'Shops take up to ten days. We then take the refund off your last instalments and send you what you had paid already.',
    ],
  },
  NEED_REFUND: {
    title: 'Returning something',
    text: ['Send it back to the shop as you would with any card. There is no need to tell us.'],
  },
  REFERRAL_TERMS_AND_CONDITIONS: {
    title: 'Inviting friends: the terms',
    text: [
      'You and your friend each get your reward once their first purchase is paid. There is no limit to how many friends you invite.',
    ],
  },
  DRA_FAQ: {
    title: 'Your account is on hold',
    text: [
      'Payments have been overdue for so long that a debt resolution agency now looks after them. Your card stays locked until they are paid.',
      'Talk to the agency about a plan that you can afford. Their number is in the letter that we sent you, and our support team can give it to you too.',
    ],
  },
  CREDIT_LIMIT_HOW_WE_CALCULATE: {
    title: 'How we calculate your credit limit',
    text: ['We look at how you have paid back before, with us and elsewhere, and at what you can afford.'],
  },
  CREDIT_LIMIT_WHAT_CAUSES_CHANGES: {
    title: 'What changes your credit limit?',
    text: ['Payments on time raise it, late ones lower it. We tell you whenever it changes.'],
  },
  CREDIT_LIMIT_MAXIMUM_LIMIT: {
    title: 'The highest credit limit',
    text: ['How high your limit can get depends on your plan. The dial in the app shows where yours ends.'],
  },
  CREDIT_LIMIT_ACTIONS_TO_BOOST: {
    title: 'What you can do for a higher limit',
    text: ['Pay on time, connect your bank account and keep your debit card up to date.'],
  },
  WHERE_NO_FESS: {
    title: 'Where are there no fees?',
    text: ['Shops with the label “No fee” pay it for you. Paying in full is free everywhere.'],
  },
  HOW_TO_ENABLE_MY_CARD: {
    title: 'Enabling your card',
    text: ['Choose a shop, choose how to pay and enable your card. It then works for one purchase.'],
  },
  HOW_MUCH_VARBO_COST: {
    title: 'What does Varbo cost?',
    text: ['Some purchases carry a small fee, which you see before you buy. There is no interest.'],
  },
  LIMIT_CHANGES: {
    title: 'Why did my limit change?',
    text: ['We look at every limit once a month. A missed payment lowers it at once.'],
  },
  CARD_NOT_WORKING: {
    title: 'My card does not work',
    text: ['Check that it is enabled for the shop that you are in, and that no payment is overdue.'],
  },
  LINKING_DEBIT_CARD: {
    title: 'Linking a debit card',
    text: ['Use a debit card in your own name. Your bank may ask you to approve it.'],
  },
  CANT_PAY_BACK: {
    title: 'I can’t pay back',
    text: ['Talk to us before the payment is due. We can move it, or agree on smaller ones.'],
  },
};

/** More articles, by id. No setting names them: customers find them by searching. */
const OTHER_ARTICLES: Record<string, Article> = {
  '4301': {
    title: 'How to use Varbo',
    text: [
      'Choose a shop in the app, choose how to pay and enable your card. Pay with it online or in a store, and we split the price.',
    ],
  },
  '4302': {
    title: 'How do I activate my card?',
    text: ['Your card is in the app from the start. You activate it for one purchase at a time.'],
  },
  '4303': {
    title: 'How do I close my account?',
    text: [
      'Open My Account and choose “Deactivate account”. Everything that you owe has to be paid before that.',
    ],
  },
};

const COLLECTIONS: Record<string, Collection> = {
  CANT_PAY_BACK: {
    title: 'Paying back',
    articles: ['CANT_PAY_BACK', 'OVERDUE_DECLINE_INTERCOM_ID', 'DRA_FAQ'],
  },
  REFUNDS: { title: 'Refunds', articles: ['EXPECTING_REFUND', 'NEED_REFUND'] },
  GETTING_STARTED: {
    title: 'Getting started',
    articles: ['HOW_TO_ENABLE_MY_CARD', 'LINKING_DEBIT_CARD', 'HOW_MUCH_VARBO_COST', 'LIMIT_CHANGES'],
  },
};

/** By id, for every environment and country. If two settings hold the same id, the later one counts. */
export const ARTICLES_BY_ID = new Map([
  ...[settings.app, ...Object.values(settings.environments)].flatMap((group) => listIds(group, ARTICLES)),
  ...Object.entries(OTHER_ARTICLES),
]);
export const COLLECTIONS_BY_ID = new Map(listIds(settings.app, COLLECTIONS));

/** Every article once, although most have several ids. */
export const listArticles = (): [string, Article][] => {
  const seen = new Map([...ARTICLES_BY_ID].map(([id, article]) => [article, id]));
  return [...seen].map(([article, id]) => [id, article]);
};

export const listArticlesOf = ({ articles }: Collection): [string, Article][] =>
  listArticles().filter(([, article]) => articles.some((name) => ARTICLES[name] === article));

/** Finds the articles with every word of a phrase, even half typed. Those with a match in the title come first. */
export function findArticles(phrase: string): [string, Article][] {
  const wanted = wordsOf(phrase);
  const isIn = (text: string) => {
    const words = wordsOf(text);
    return wanted.every((word) => words.some((each) => each.startsWith(word)));
  };
  return listArticles()
    .filter(([, { title, text }]) => isIn([title, ...text].join(' ')))
    .sort(([, one], [, other]) => Number(isIn(other.title)) - Number(isIn(one.title)));
}

const wordsOf = (text: string) =>
  text
    .toLowerCase()
    .replaceAll('’', "'")
    .match(/[\w']+/g) ?? [];

/** Finds the ids of each page, however deep they lie in the settings. A setting holds one id, or one per country. */
function listIds<Page>(values: object, pages: Record<string, Page>): [string, Page][] {
  return Object.entries(values).flatMap(([name, value]): [string, Page][] => {
    const page = pages[name];
    if (!page) return typeof value === 'object' && value !== null ? listIds(value, pages) : [];
    const ids = typeof value === 'object' && value !== null ? Object.values(value) : [value];
    return ids.map((id) => [String(id), page]);
  });
}
