import { createContext, type ReactNode, useContext } from 'react';
import { InView } from '../inView';

/** The places of the rows that are to be seen. */
export const RowsInView = createContext<readonly (number | null)[]>([]);

interface RowProps {
  /** Its place in the list, from 0. */
  index: number;
  children: ReactNode;
}

/** Lets its content know whether it is to be seen. */
export const Row = ({ index, children }: RowProps) => (
  <InView value={useContext(RowsInView).includes(index)}>{children}</InView>
);
