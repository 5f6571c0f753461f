import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  payNow: { id: 'spend.products.sagas.payNow', defaultMessage: 'Pay now' },
  payOver6Weeks: { id: 'spend.products.sagas.payOver6Weeks', defaultMessage: 'Pay over 6 weeks' },
  payOver3Months: { id: 'spend.products.sagas.payOver3Months', defaultMessage: 'Pay over 3 months' },
});
