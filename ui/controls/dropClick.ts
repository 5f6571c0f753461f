/** Only browsers need this: phones tell a drag from a press. */
export function dropClick() {}
