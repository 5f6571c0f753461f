/** How many pages `page` lies from the one in view, by the shorter way round. Negative if it lies to the left. */
export function pagesFrom(position: number, page: number, count: number) {
  'worklet';
  const half = count / 2;
  const way = (half + position - page) % count;
  return half - (way < 0 ? way + count : way);
}
