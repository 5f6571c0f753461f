/** Where a list that is let go at `y` comes to rest, in points. It never leaves the balance card half covered. */
export function restingPlace(y: number, cardHeight: number): number {
  if (y >= cardHeight) return y;
  return y > cardHeight / 2 ? cardHeight : 0;
}
