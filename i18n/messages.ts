import type { MessageFormatElement } from 'react-intl';
import enGB from './compiled/en-GB.json';
import enUS from './compiled/en-US.json';

/** By message id. Written in catalogues/ and compiled by compileCatalogues.mjs. */
type MessageCatalogue = Record<string, MessageFormatElement[]>;

/** The catalogues by locale. A message that its catalogue lacks is shown as the code words it. */
export const messages: Record<string, MessageCatalogue> = { 'en-GB': enGB, 'en-IE': enGB, 'en-US': enUS };
