/** The width of a digit, as a share of its height. */
const DIGIT_WIDTH = 0.6;

/** The font size, in points, at which an amount or a short title stays whole on its line. */
export const fittingSize = (text: string, { largest, room }: { largest: number; room: number }) =>
  Math.min(largest, room / (text.length * DIGIT_WIDTH));
