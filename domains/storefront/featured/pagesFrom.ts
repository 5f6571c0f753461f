/** How many pages lie between what is to be seen and a page, by the shorter way round. To the left it is negative. */
export function pagesFrom(position: number, page: number, count: number) {
  'worklet';
  const half = count / 2;
  const way = (half + position - page) % count;
  return half - (way < 0 ? way + count : way);
}
