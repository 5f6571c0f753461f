import { fillPath } from './fillPath';

test.each([
  ['abc', '/customer-api/verifytoken/abc?signIn=1'],
  [12, '/customer-api/verifytoken/12?signIn=1'],
  ['a/../b?c#d', '/customer-api/verifytoken/a%2F..%2Fb%3Fc%23d?signIn=1'],
  ['$&', '/customer-api/verifytoken/%24%26?signIn=1'],
])('the value %s becomes one segment of the path', (token, path) => {
  expect(fillPath('/customer-api/verifytoken/{token}?signIn=1', { token })).toBe(path);
});

test.each(['', '.', '..', null, undefined])('the value %p is refused in a path', (token) => {
  expect(() => fillPath('/customer-api/verifytoken/{token}', { token })).toThrow("can't stand for {token}");
});
