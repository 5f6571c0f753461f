/** A phone knows a press from a drag. */
export function dropClick() {}
