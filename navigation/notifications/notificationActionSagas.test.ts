import { clearJournal, told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { initDD } from '@/services/logging';
import { navigationRef } from '@/shared/navigation/navigation';
import { notificationOpened } from '@/state/notification';
import { startSagas } from '@/testing/startSagas';
import { watchNotificationActionSagas } from './notificationActionSagas';

const customer = { customerId: 7, emailId: 'anna@example.com' };

beforeAll(async () => {
  await initDD({ clientToken: 'token', environmentName: 'test', rumAppId: 'app' });
  await initMixpanel(undefined, 'token');
});

/** Where the last call of `open` has led: the name and params of each navigation. */
const opened: unknown[] = [];

async function open(action: unknown, { type = 0 } = {}) {
  opened.length = 0;
  clearJournal();
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest
    .spyOn(navigationRef, 'getRootState')
    .mockReturnValue({ routeNames: ['TabStack'], routes: [] } as never);
  jest.spyOn(navigationRef, 'dispatch').mockImplementation((wish) => {
    if (typeof wish === 'object') opened.push(wish.payload);
  });
  const app = startSagas([watchNotificationActionSagas], {
    state: { auth: { activeRouter: 'APP', customer } },
  });
  const notification = { notificationId: '1', title: 'Hello', body: 'There', additionalData: { action } };
  app.dispatch(notificationOpened({ action: { type }, notification }));
  await Promise.resolve();
  app.stop();
  return app;
}

test.each([
  [undefined, 'debug', 'action is falsy'],
  ['', 'debug', 'action is falsy'],
  [true, 'error', 'Could not correctly interpret unverifiedAction as anything useful'],
  ['open-refer-page', 'error', 'Error parsing action as flat-format string'],
  ['||a|b', 'error', 'UnverifiedAction is invalid'],
  [{ id: 'open-refer-page', params: { a: { b: 1 } } }, 'error', 'UnverifiedAction is invalid'],
  [{ id: 'Open-Refer-Page' }, 'warn', 'received unknown action'],
  [{ id: 'constructor' }, 'warn', 'received unknown action'],
  [{ id: 'open-purchase-page' }, 'error', 'Error while handling action'],
  [
    '|open-purchase-page|transactionId|',
    'error',
    'params.transactionId could not be parsed as a valid integer',
  ],
  ['|open-retailer-page|retailerId|0', 'error', 'params.retailerId could not be parsed as a valid integer'],
  [
    '|open-retailer-page|retailerId|42abc',
    'error',
    'params.retailerId could not be parsed as a valid integer',
  ],
])('a notification with the action %j opens nothing and is logged as %s: %s', async (action, level, text) => {
  await open(action);
  expect(told('remoteLogging', level).map(([entry]) => entry)).toContainEqual(
    `handleNotificationOpened: ${text}`,
  );
  expect(opened).toEqual([]);
});

test('a tap on a button of a notification opens nothing', async () => {
  await open({ id: 'open-refer-page' }, { type: 1 });
  expect(opened).toEqual([]);
});

test('an action sent as a flat text can have any separator, and of two equal keys the last counts', async () => {
  await open('~open-retailer-page~retailerId~1~retailerId~42~rest');
  expect(opened).toEqual([
    {
      name: 'ECJStack',
      params: {
        screen: 'RetailerAnywhere',
        params: { retailerId: 42, isVarboAnywhere: false, storefront: 'online' },
      },
    },
  ]);
});

test('a tap on the notification of a payment to approve is reported to analytics', async () => {
  await open({ id: 'open-purchase-approval-page' });
  expect(told('analytics', 'track')).toEqual([
    [
      '3ds_push_notification_tapped',
      expect.objectContaining({ event_type: 'push_notification_tapped', sub_feature: '3ds' }),
    ],
    ['Message Opened', { 'Message Type': 'push', Message: 'Hello', 'Message Contents': 'There' }],
  ]);
});
