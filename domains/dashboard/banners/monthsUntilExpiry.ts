/** 0 for a card that runs out this month. Undefined for a card that doesn't say when. */
export function monthsUntilExpiry(cardExpDate: string | undefined, today: Date): number | undefined {
  const [, month, year] = /^(\d\d).*(\d\d)$/.exec(cardExpDate ?? '') ?? [];
  if (!month || !year) return;
  return Number(month) - 1 - today.getMonth() + 12 * (2000 + Number(year) - today.getFullYear());
}
