/** What the customer chooses for all new purchases: to have their payments collected, or not. */
export interface ActiveTab {
  enable: boolean;
  disable: boolean;
}
