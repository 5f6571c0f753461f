import type { ChangeEvent } from 'react';

/** Fields for e-mail addresses and numbers do not tell. */
export const caretOf = ({ target }: ChangeEvent<HTMLInputElement>) => target.selectionEnd ?? undefined;
