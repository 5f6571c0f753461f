import { createContext } from 'react';

/** Whether a row that is drawn slides in. A list that takes its rows out of sight and back says when it doesn't. */
export const SlidesInContext = createContext(true);
