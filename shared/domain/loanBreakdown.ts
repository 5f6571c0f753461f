export interface LoanPaymentBreakdown {
  /** In percent: how much is paid after each instalment. */
  percentages: number[];
  /** In percent: each instalment's share. */
  instalmentPercentages: number[];
  amounts: number[];
}

/** `downPayment` is the fraction that is paid first. The rest is split into equal parts. */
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
    // Counted back from 100, so that the last one is exactly 100 in spite of the rounding.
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
