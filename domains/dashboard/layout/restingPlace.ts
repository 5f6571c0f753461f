/** Where a list that is let go at this height ends up: the balance card is in full view, or covered. In points. */
export function restingPlace(y: number, cardHeight: number): number {
  if (y >= cardHeight) return y;
  return y > cardHeight / 2 ? cardHeight : 0;
}
