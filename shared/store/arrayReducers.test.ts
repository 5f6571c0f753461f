import { StackReducer, toggleArrayReducer } from './arrayReducers';

test('items are switched on and off one by one, and cleared all at once', () => {
  const on = toggleArrayReducer(['fees'], { type: 'TOGGLE', payload: 'vouchers' });
  expect(on).toEqual(['fees', 'vouchers']);
  expect(toggleArrayReducer(on, { type: 'TOGGLE', payload: 'vouchers' })).toEqual(['fees']);
  expect(toggleArrayReducer(on, { type: 'CLEAR' })).toEqual([]);
  expect(toggleArrayReducer(on, { type: 'OTHER' })).toBe(on);
});

test('a stack grows and shrinks at its end and leaves the former list alone', () => {
  const stack = ['a'];
  expect(StackReducer(stack, { type: 'PUSH', payload: 'b' })).toEqual(['a', 'b']);
  expect(StackReducer(stack, { type: 'POP' })).toEqual([]);
  expect(stack).toEqual(['a']);
});
