import { Actions, INITIAL_STATE, reducer, type ToolTipAction } from './toolTipState';

const start: ToolTipAction = { type: Actions.INITIALIZE, payload: { seenElements: { old: true } } };
const add = (label: string, priority?: number): ToolTipAction => ({
  type: Actions.ADD_TOOL_TIP,
  payload: { label, priority, node: null },
});
const remove = (label: string, markAsSeen?: boolean): ToolTipAction => ({
  type: Actions.REMOVE_TOOL_TIP,
  payload: { label, markAsSeen },
});
const obsolete = (label: string): ToolTipAction => ({ type: Actions.SET_OBSOLETE, payload: { label } });

const after = (...actions: ToolTipAction[]) => actions.reduce(reducer, INITIAL_STATE);

test.each<[string, ToolTipAction[], string | null]>([
  ['none shows before it is known which have been seen', [add('limit')], null],
  ['one that is added early shows once it is known which have been seen', [add('limit'), start], 'limit'],
  ['one that has been seen does not show', [start, add('old')], null],
  ['the one that shows is not displaced', [start, add('limit'), add('card', 5)], 'limit'],
  [
    'the most important one is next',
    [start, add('limit'), add('card'), add('news', 5), remove('limit')],
    'news',
  ],
  [
    'one that was only taken away can come back',
    [start, add('limit'), remove('limit'), add('limit')],
    'limit',
  ],
  ['one that was seen cannot come back', [start, add('limit'), remove('limit', true), add('limit')], null],
  ['one that is no longer needed never shows', [start, obsolete('limit'), add('limit')], null],
  ['one that becomes needless gives way', [start, add('limit'), add('card'), obsolete('limit')], 'card'],
])('of the tooltips, %s', (_rule, actions, active) => {
  expect(after(...actions).activeElementLabel).toBe(active);
});

test('removing an unknown tooltip changes nothing', () => {
  const state = after(start, add('limit'));
  expect(reducer(state, remove('card', true))).toBe(state);
});
