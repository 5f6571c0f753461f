export interface AnnualStatement {
  startDate: string;
  endDate: string;
  accountOpened: string;
  creditLimit: number;
  interestPaid: number;
  fees: number;
  /** In minor units. */
  rewardsEarned: number;
}

export interface StatementsState {
  /** Newest first. */
  annualStatements?: AnnualStatement[];
}
