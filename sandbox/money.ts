/** Amounts are kept in pennies or cents, so that sums are exact, and sent in pounds, euros or dollars. */
export type Pennies = number;

export const toMajor = (amount: Pennies): number => amount / 100;

export const toPennies = (amount: number | string): Pennies => Math.round(Number(amount) * 100);

export const sum = (amounts: Pennies[]): Pennies => amounts.reduce((total, amount) => total + amount, 0);

/** Equal parts, as near as pennies allow; what is left over falls on the last. */
export function split(amount: Pennies, parts: number): Pennies[] {
  const part = Math.floor(amount / parts);
  return Array.from({ length: parts }, (_, index) =>
    index < parts - 1 ? part : amount - part * (parts - 1),
  );
}
