/** With these hashes the app proves to the live chat who the customer is. */
export const userHashesOf = (customerId: number) => ({
  userHashIOS: `ios-${customerId}`,
  userHashAndroid: `android-${customerId}`,
});
