/** Which tab the customer has chosen: to enable auto billing for all new purchases, or to disable it. */
export interface ActiveTab {
  enable: boolean;
  disable: boolean;
}
