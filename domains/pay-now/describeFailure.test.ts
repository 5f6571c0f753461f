import { describeFailure } from './describeFailure';
import { outcomeMessages as messages } from './messages';

const { generalErrorMessage, insufficientFundsTitle, paymentError } = messages;

test.each([
  [{}, generalErrorMessage, paymentError],
  [{ isUnknown: true }, generalErrorMessage, messages.unknownOutcome],
  [{ isUnknown: true, errorCode: 'D102', title: 'No' }, insufficientFundsTitle, paymentError],
  [{ errorCode: 'D999', title: 'No', message: 'Ask%20your%20bank' }, generalErrorMessage, 'Ask your bank'],
  [{ title: 'Payment declined', message: '100% declined' }, 'Payment declined', '100% declined'],
  [{ walletError: true }, generalErrorMessage, messages.pleaseContactSupport],
  [{ cantPayEarly: true, walletError: true }, generalErrorMessage, messages.cantPayOffEarly],
])('the customer reads the right title and message for %j', (outcome, title, message) => {
  expect(describeFailure(outcome)).toEqual({ title, message });
});
