import { RetailerTagType } from '../rows/RetailerTag';

const { FEE, VOUCHER, REWARDS } = RetailerTagType;

/** From left to right. */
const PLACES: readonly RetailerTagType[] = [FEE, VOUCHER, REWARDS];
const ROOM = 2;

/** There is room for two tags: the first two in `order` that the shop has. Each kind keeps its place in every row. */
export function chooseTags(order: readonly RetailerTagType[], has: Record<RetailerTagType, boolean>) {
  const chosen = order.filter((type) => has[type]).slice(0, ROOM);
  return PLACES.filter((type) => chosen.includes(type));
}
