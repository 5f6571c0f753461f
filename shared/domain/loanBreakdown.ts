export interface LoanPaymentBreakdown {
  /** In percent: how much is paid after each instalment. */
  percentages: number[];
  /** In percent: each instalment's share. */
  instalmentPercentages: number[];
  amounts: number[];
}

/** What is paid first, as a fraction, and the rest in equal parts. */
export function calculateLoanPaymentBreakdown(
  amount: number,
  downPayment: number,
  numberOfInstalments = 4,
): LoanPaymentBreakdown {
  const later = numberOfInstalments - 1;
  const firstShare = downPayment * 100;
  const laterShare = (100 - firstShare) / later;
  const laterAmount = (amount * (1 - downPayment)) / later;
  return {
    // Counted back from 100, which the last one must reach exactly.
    percentages: [
      firstShare,
      ...Array.from({ length: later }, (_, index) => Math.floor(100 - (later - 1 - index) * laterShare)),
    ],
    instalmentPercentages: [firstShare, ...Array<number>(later).fill(roundToTenth(laterShare))],
    amounts: [amount * downPayment, ...Array<number>(later).fill(roundToTenth(laterAmount))],
  };
}

function roundToTenth(value: number): number {
  return Number(value.toFixed(1));
}
