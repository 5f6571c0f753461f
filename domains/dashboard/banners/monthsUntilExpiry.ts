/** 0 for a card that expires this month, negative if it has expired. Undefined without a readable expiry date. */
export function monthsUntilExpiry(cardExpDate: string | undefined, today: Date): number | undefined {
  const [, month, year] = /^(\d\d).*(\d\d)$/.exec(cardExpDate ?? '') ?? [];
  if (!month || !year) return;
  return Number(month) - 1 - today.getMonth() + 12 * (2000 + Number(year) - today.getFullYear());
}
