import type { ReactNode } from 'react';
import { render } from '@/testing/render';
import { PerformanceMeasureView, PerformanceProfiler, startTimer } from './performanceProfiler';

const onReportPrepared = jest.fn();
const errorHandler = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

const measured = (screenName: string, interactive: boolean) => (
  <PerformanceMeasureView screenName={screenName} interactive={interactive}>
    {null}
  </PerformanceMeasureView>
);
const app = (interactive: boolean, enabled = true, drawer: ReactNode = null) => (
  <PerformanceProfiler enabled={enabled} onReportPrepared={onReportPrepared} errorHandler={errorHandler}>
    {measured('Dashboard', interactive)}
    {drawer}
  </PerformanceProfiler>
);

test('a screen is measured from the tap until it can be used, once', async () => {
  const { rerender, leave, comeBack } = await render(app(false));
  await leave();
  startTimer({ source: 'SignIn' });
  await comeBack();
  jest.advanceTimersByTime(300);
  await rerender(app(true));
  await rerender(app(false));
  await rerender(app(true));
  expect(onReportPrepared.mock.calls).toEqual([
    [{ source: 'SignIn', destinationScreen: 'Dashboard', timeToInteractiveMillis: 300 }],
  ]);
  jest.advanceTimersByTime(60000);
  expect(errorHandler).not.toHaveBeenCalled();
});

test('after a return to the screen that led on, neither that nor a later one counts as awaited', async () => {
  const { rerender, leave, comeBack } = await render(app(true));
  startTimer({ source: 'SignIn' });
  await leave();
  await comeBack();
  await rerender(app(true, true, measured('Help', true)));
  expect(onReportPrepared).not.toHaveBeenCalled();
});

test('neither a return to the screen behind a drawer nor what it loads ends the measurement of the drawer', async () => {
  const { rerender, leave, comeBack } = await render(app(true));
  await leave();
  await comeBack();
  await rerender(app(true, true, measured('Drawer', false)));
  startTimer({ source: 'Drawer' });
  await rerender(app(false, true, measured('Drawer', false)));
  await rerender(app(true, true, measured('Drawer', false)));
  jest.advanceTimersByTime(2000);
  await rerender(app(true, true, measured('Drawer', true)));
  expect(onReportPrepared.mock.calls).toEqual([
    [{ source: 'Drawer', destinationScreen: 'Drawer', timeToInteractiveMillis: 2000 }],
  ]);
});

test('a screen that never becomes ready is an error, unless the profiler is off', async () => {
  const { rerender } = await render(app(false));
  startTimer({ source: 'SignIn', renderTimeoutMillis: 45000 });
  jest.advanceTimersByTime(45000);
  expect(errorHandler).toHaveBeenCalledTimes(1);
  await rerender(app(false, false));
  startTimer({ source: 'SignIn' });
  jest.advanceTimersByTime(45000);
  expect(errorHandler).toHaveBeenCalledTimes(1);
});
