import { fetchCustomerDetails } from '@/state/customer/actions';
import { makeCustomerDetails } from '@/testing/fixtures';
import { newsReducer } from './news';

test('the profile says whether the open-banking announcement is still to be shown', () => {
  const details = makeCustomerDetails({ showOpenBankingSplashScreen: true });
  expect(newsReducer(undefined, fetchCustomerDetails.success(details))).toEqual({ openBanking: true });
});
