/** Screen readers go by where the cells lie. */
export const CellInOrder = undefined;
