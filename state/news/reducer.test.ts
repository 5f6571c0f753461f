import { clearAppStorage } from '@/state/app/actions';
import { fetchCustomerDetails } from '@/state/customer/actions';
import { makeCustomerDetails } from '@/testing/fixtures';
import { newsReducer } from './reducer';

test('the profile says whether there is news, until its customer signs out', () => {
  const details = makeCustomerDetails({ showOpenBankingSplashScreen: true });
  const state = newsReducer(undefined, fetchCustomerDetails.success(details));
  expect(state).toEqual({ openBanking: true });
  expect(newsReducer(state, clearAppStorage())).toEqual({});
});
