import { render } from '@testing-library/react-native';
import { PerformanceMeasureView, PerformanceProfiler, startTimer } from './performanceProfiler';

const onReportPrepared = jest.fn();
const errorHandler = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

const app = (interactive: boolean, enabled = true) => (
  <PerformanceProfiler enabled={enabled} onReportPrepared={onReportPrepared} errorHandler={errorHandler}>
    <PerformanceMeasureView screenName="Dashboard" interactive={interactive}>
      {null}
    </PerformanceMeasureView>
  </PerformanceProfiler>
);

test('a screen is measured from the tap until it can be used, once', async () => {
  const { rerender } = await render(app(false));
  startTimer({ source: 'SignIn' });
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
