/** Only browsers need this: a phone's screen reader goes by where the cells lie on the screen. */
export const CellInOrder = undefined;
