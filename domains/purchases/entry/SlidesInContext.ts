import { createContext } from 'react';

/** Whether a row that is drawn slides in. Rows that only scroll back into view don't. */
export const SlidesInContext = createContext(true);
