import type { ChangeEvent } from 'react';

/** Undefined in fields for e-mail addresses and numbers: they don't tell where the caret is. */
export const caretOf = ({ target }: ChangeEvent<HTMLInputElement>) => target.selectionEnd ?? undefined;
