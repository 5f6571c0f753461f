import type { MessageDescriptor } from 'react-intl';
import type { ColorName } from '@/shared/theme/colors';
import type { TypographyVariant } from '../text/Typography';

export const ListType = { TEXT: 'text', UL: 'ul', OL: 'ol', TABLE: 'table', LINK: 'link' } as const;
export type ListType = (typeof ListType)[keyof typeof ListType];

/** A message and what fills its placeholder "param". */
export interface ContentMessage {
  message: MessageDescriptor;
  param?: unknown;
}

export interface ListBlock {
  type: typeof ListType.UL | typeof ListType.OL;
  /** Above the list. */
  title?: MessageDescriptor;
  param?: unknown;
  messages?: ContentMessage[];
  backgroundColor?: ColorName;
  borderColor?: ColorName;
  borderRadius?: number;
}

export interface TableBlock {
  type: typeof ListType.TABLE;
  /** Above the table. */
  title?: MessageDescriptor;
  param?: unknown;
  /** The cells of each column, from top to bottom. */
  columns?: ContentMessage[][];
}

export interface LinkBlock {
  type: typeof ListType.LINK;
  message?: MessageDescriptor;
}

export interface TextBlock {
  type?: typeof ListType.TEXT;
  /** A bold line before the message. */
  paragraphTitle?: MessageDescriptor;
  message?: MessageDescriptor;
  param?: unknown;
  textType?: TypographyVariant;
  fontStyle?: 'normal' | 'italic';
}

/** A text such as an answer to a question, described as data. */
export type ContentBlock = TextBlock | ListBlock | TableBlock | LinkBlock;
