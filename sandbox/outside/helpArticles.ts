import settings from '../../settings/local.json' with { type: 'json' };

interface Article {
  title: string;
  text: string[];
}

/** By the setting that holds the number under which the app opens it. */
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
};

/** By number. The app's environments and countries each have their own. */
export const ARTICLES_BY_ID = new Map(
  Object.values(settings.environments).flatMap((environment) => listIds(environment)),
);

/** Each once, for the help centre's front page. */
export const listArticles = (): [string, Article][] => {
  const seen = new Map([...ARTICLES_BY_ID].map(([id, article]) => [article, id]));
  return [...seen].map(([article, id]) => [id, article]);
};

/** Some settings name an article for each country, and some are groups of settings. */
function listIds(values: object): [string, Article][] {
  return Object.entries(values).flatMap(([name, value]): [string, Article][] => {
    const article = ARTICLES[name];
    if (!article) return typeof value === 'object' && value !== null ? listIds(value) : [];
    const ids = typeof value === 'object' && value !== null ? Object.values(value) : [value];
    return ids.map((id) => [String(id), article]);
  });
}
