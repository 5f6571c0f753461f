import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';

const DEFAULT_TIMEOUT = 5000;

/** How long a screen took from the tap that led to it until it could be used. */
export interface PerformanceReport {
  /** What started the measurement, such as the route that the tap leads to. */
  source: string;
  destinationScreen: string;
  timeToInteractiveMillis: number;
}

interface ProfilerProps {
  enabled: boolean;
  onReportPrepared(report: PerformanceReport): void;
  /** Called when no screen became ready in time. */
  errorHandler(error: Error): void;
  children: ReactNode;
}

interface TimerOptions {
  source: string;
  renderTimeoutMillis?: number;
}

interface Measurement {
  source: string;
  start: number;
  timeout: ReturnType<typeof setTimeout>;
}

let profiler: Pick<ProfilerProps, 'onReportPrepared' | 'errorHandler'> | undefined;
let measurement: Measurement | undefined;

function endMeasurement() {
  const ended = measurement;
  clearTimeout(ended?.timeout);
  measurement = undefined;
  return ended;
}

export function PerformanceProfiler({ enabled, onReportPrepared, errorHandler, children }: ProfilerProps) {
  useEffect(() => {
    profiler = enabled ? { onReportPrepared, errorHandler } : undefined;
    return () => {
      profiler = undefined;
    };
  }, [enabled, onReportPrepared, errorHandler]);
  return children;
}

/** Begins to measure the screen that opens next. */
export function startTimer({ source, renderTimeoutMillis = DEFAULT_TIMEOUT }: TimerOptions) {
  endMeasurement();
  if (!profiler) return;
  const timeout = setTimeout(() => {
    endMeasurement();
    profiler?.errorHandler(new Error(`No screen became interactive in time after ${source}`));
  }, renderTimeoutMillis);
  measurement = { source, start: performance.now(), timeout };
}

interface MeasureViewProps {
  screenName: string;
  interactive?: boolean;
  children?: ReactNode;
}

/**
 * Stands around a screen or in it, and ends the running measurement once the customer can use the screen for the first
 * time since it came to the front. What it loads later doesn't count, for example behind a drawer.
 */
export function PerformanceMeasureView({ screenName, interactive = true, children }: MeasureViewProps) {
  const isInFront = useIsFocused();
  /** Whether the screen has come to the front, but can't be used yet. */
  const isOpening = useRef(false);
  /** What ran when the screen was left or drawn behind another one. It was about the other: a return isn't reported. */
  const left = useRef<Measurement>(undefined);
  useEffect(() => {
    isOpening.current = isInFront;
    if (!isInFront) left.current = measurement;
  }, [isInFront]);
  useEffect(
    () => () => {
      // Nobody waits for a screen that was closed.
      if (isOpening.current) endMeasurement();
    },
    [],
  );
  useEffect(() => {
    if (!isInFront || !interactive || !isOpening.current) return;
    isOpening.current = false;
    const ended = endMeasurement();
    if (!ended || ended === left.current) return;
    const timeToInteractiveMillis = Math.round(performance.now() - ended.start);
    profiler?.onReportPrepared({
      source: ended.source,
      destinationScreen: screenName,
      timeToInteractiveMillis,
    });
  }, [isInFront, interactive, screenName]);
  return children;
}
