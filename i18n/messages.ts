import type { MessageFormatElement } from 'react-intl';

/** By message id. Written in catalogues/ and compiled by compileCatalogues.mjs. */
type MessageCatalogue = Record<string, MessageFormatElement[]>;

/** By locale, loaded at the first use. A message that a catalogue lacks is shown with its text from the code. */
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
