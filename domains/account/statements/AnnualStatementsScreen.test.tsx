import { screen } from '@testing-library/react-native';
import { watchCustomerSagas } from '@/sagas/customer/customerSagas';
import { watchSpendSagas } from '@/sagas/spend/spendSagas';
import { toast } from '@/shared/device/toast';
import type { AnnualStatement } from '@/state/spend/statements/types';
import type { GivenAnswer, GivenAnswers } from '@/testing/backEndAnswers';
import { makeCustomerDetails, makeTransaction } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { AnnualStatementsScreen } from './AnnualStatementsScreen';

const STATEMENTS = 'GET /customer-api/v1/annual-statement';
const HISTORY = 'GET /customer-api/v2/transactionhistory';
const NEXT = 'Your next annual statement arrives on 31st August.';
const PER_PAGE = 2;

const lastYear: AnnualStatement = {
  startDate: '2022-09-01',
  endDate: '2023-08-31',
  accountOpened: '2021-03-15',
  creditLimit: 1500,
  interestPaid: 0,
  rewardsEarned: 1234,
  fees: 12.5,
};
const yearBefore = { ...lastYear, startDate: '2021-09-01', endDate: '2022-08-31', creditLimit: 1500.5 };

const open = (answers: GivenAnswers) =>
  render(<AnnualStatementsScreen />, {
    sagas: [watchCustomerSagas, watchSpendSagas],
    state: { customer: { customerDetails: makeCustomerDetails({ firstName: 'Jane', lastName: 'Smith' }) } },
    answers,
  });

beforeEach(() => {
  jest.spyOn(toast, 'error').mockImplementation();
});

test('the newest statement comes first, and each shows the fees and rewards of its year', async () => {
  await open({ [STATEMENTS]: { data: [{ ...yearBefore, rewardsEarned: undefined }, lastYear] } });
  const [newest, oldest] = await screen.findAllByTestId('statement-container');
  expect(screen.getAllByTestId('statement-period-title')[0]).toHaveTextContent('01 Sep 2022 - 31 Aug 2023');
  expect(newest).toHaveTextContent(
    /15 Mar 2021.*Jane Smith.*On 31st August 2023£1,500Interest paid£0.00Rewards earned£12.34Varbo fees£12.50/,
  );
  expect(oldest).toHaveTextContent(/£1,500.50.*Rewards earned£0.00/);
});

test('if the statements fail to load, they can be fetched again; a customer without any sees no error', async () => {
  const answers: GivenAnswer[] = [{ status: 500 }, { data: [] }];
  const { user } = await open({ [STATEMENTS]: () => answers.shift() ?? {} });
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByText(NEXT)).toBeNull();
  await user.press(retry);
  expect(await screen.findByText(NEXT)).toBeOnTheScreen();
  expect(screen.queryByText('Need help?')).toBeNull();
});

test("a year's purchases are loaded page by page, and a page that failed can be fetched again", async () => {
  const purchases = Array.from({ length: 5 }, (_, index) =>
    makeTransaction({ gpsTransactionId: `${index}`, displayName: `Shop ${index}` }),
  );
  const failing = new Set(['1', '2']);
  const { user } = await open({
    [STATEMENTS]: { data: [lastYear, yearBefore] },
    [HISTORY]: ({ query }) => {
      const { page = '', transactionFrom, transactionTo } = query;
      if (failing.delete(page)) return { status: 500 };
      const made = `${transactionFrom} ${transactionTo}` === '2022-09-01 2023-08-31' ? purchases : [];
      const end = Number(page) * PER_PAGE;
      return {
        data: { data: { allTransactions: made.slice(end - PER_PAGE, end), hasNext: made.length > end } },
      };
    },
  });
  const [ofLastYear, ofYearBefore] = await screen.findAllByText('See your purchases');
  if (!ofLastYear || !ofYearBefore) throw new Error('A button is missing');
  await user.press(ofLastYear);
  expect(screen.getByText('Your purchases for 01 Sep 2022 - 31 Aug 2023')).toBeOnTheScreen();
  await user.press(await screen.findByText('Try again'));
  await screen.findByText('Shop 1');
  await user.press(await screen.findByText('Try again'));
  await screen.findByText('Shop 4');
  expect(screen.getAllByTestId('retailer-display-name')).toHaveLength(5);

  await user.press(ofYearBefore);
  expect(await screen.findByText('You do not have any purchases for selected period.')).toBeOnTheScreen();
  expect(screen.queryByText('Shop 1')).toBeNull();
});
