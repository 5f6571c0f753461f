import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages<
  | 'title'
  | 'subtitle'
  | 'lowerFeesTitle'
  | 'lowerFeesSubtitle'
  | 'lowerFeesCaption'
  | 'rewardsTitle'
  | 'rewardsSubtitle'
  | 'rewardsCaption'
  | 'body'
  | 'shopNow'
>({
  title: {
    id: 'creditLimit.educationEcjTitle',
    defaultMessage: 'Smaller fees and higher rewards, just search for your store',
  },
  subtitle: {
    id: 'creditLimit.educationEcjSubtitle',
    defaultMessage:
      'Search for your store on the app, enable your card and use your Varbo card details at checkout.',
  },
  lowerFeesTitle: {
    id: 'creditLimit.educationEcjLowerFeesTitle',
    defaultMessage: 'Get lower fees (or none at all!) with Pay over 6 weeks',
  },
  lowerFeesSubtitle: {
    id: 'creditLimit.educationEcjLowerFeesSubtitle',
    defaultMessage: 'Pay 25% now and split the rest into three instalments, paid every two weeks.',
  },
  lowerFeesCaption: {
    id: 'creditLimit.educationEcjLowerFeesCaption',
    defaultMessage: '*on purchases up to {limit}',
  },
  rewardsTitle: {
    id: 'creditLimit.educationEcjRewardsTitle',
    defaultMessage: 'Get higher rewards (up to 5%) when you Pay Now',
  },
  rewardsSubtitle: {
    id: 'creditLimit.educationEcjRewardsSubtitle',
    defaultMessage: 'Boost your 0.5% rewards when you pay 100% of the purchase price in one.',
  },
  rewardsCaption: {
    id: 'creditLimit.educationEcjRewardsCaption',
    defaultMessage: '*on purchases up to {maxPayIn1}',
  },
  body: {
    id: 'creditLimit.educationEcjBody',
    defaultMessage: 'We work with thousands of stores and we’re adding more all the time.',
  },
  shopNow: { id: 'creditLimit.educationEcjShopNow', defaultMessage: 'Shop now' },
});
