import type { MessageFormatElement } from 'react-intl';

/** By message id. Written in catalogues/ and compiled by compileCatalogues.mjs. */
type MessageCatalogue = Record<string, MessageFormatElement[]>;

/** By locale; each is loaded with its language. A message that it lacks is shown as the code words it. */
export const messages: Record<string, MessageCatalogue> = {
  get 'en-GB'() {
    return require('./compiled/en-GB.json');
  },
  get 'en-IE'() {
    return require('./compiled/en-GB.json');
  },
  get 'en-US'() {
    return require('./compiled/en-US.json');
  },
};
