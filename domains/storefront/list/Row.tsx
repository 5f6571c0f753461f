import { createContext, type ReactNode, useContext } from 'react';
import { InView } from '../inView';

/** The indexes of the rows that are in view. */
export const RowsInView = createContext<readonly (number | null)[]>([]);

interface RowProps {
  /** Its place in the list, from 0. */
  index: number;
  children: ReactNode;
}

/** Tells its content, through `InView`, whether the row is in view. */
export const Row = ({ index, children }: RowProps) => (
  <InView value={useContext(RowsInView).includes(index)}>{children}</InView>
);
