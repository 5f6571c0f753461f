import type { MessageFormatElement } from 'react-intl';

/** The texts of one locale by message id. They are written in catalogues/ and compiled by compileCatalogues.mjs. */
type MessageCatalogue = Record<string, MessageFormatElement[]>;

/** The catalogues by locale, each loaded at its first use. A message without an entry shows its text from the code. */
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
