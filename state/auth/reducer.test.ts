import { deviceTokenRequest, setActiveRouter } from './actions';
import { authReducer } from './reducer';

const start = authReducer(undefined, { type: 'start' });

test('a router name alone keeps the initial route, and a router object replaces or clears it', () => {
  const waiting = authReducer(start, setActiveRouter({ router: 'APP', initialRoute: 'ReferAFriend' }));
  expect(waiting).toMatchObject({ activeRouter: 'APP', initialRoute: 'ReferAFriend' });
  expect(authReducer(waiting, setActiveRouter('APP')).initialRoute).toBe('ReferAFriend');
  expect(authReducer(waiting, setActiveRouter({ router: 'GUEST' })).initialRoute).toBeUndefined();
});

test('a newly trusted device has a token for an hour', () => {
  jest.useFakeTimers({ now: new Date('2024-05-01T10:00:00Z') });
  const { token } = authReducer(start, deviceTokenRequest.success({ accessToken: 'token' }));
  expect(token).toEqual({ accessToken: 'token', expiresAt: '2024-05-01T11:00:00.000Z' });
  jest.useRealTimers();
});
