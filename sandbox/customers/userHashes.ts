/** With these the live chat believes who a customer is. */
export const userHashesOf = (customerId: number) => ({
  userHashIOS: `ios-${customerId}`,
  userHashAndroid: `android-${customerId}`,
});
