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
  clearTimeout(measurement?.timeout);
  measurement = undefined;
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
  children: ReactNode;
}

/**
 * Wraps a screen, and ends the measurement during which the screen came to the front, once the customer can use it.
 * Screens that were open before, such as the one behind a drawer, may load something too, but that doesn't count.
 */
export function PerformanceMeasureView({ screenName, interactive = true, children }: MeasureViewProps) {
  const isInFront = useIsFocused();
  const opening = useRef<Measurement>(undefined);
  useEffect(() => {
    if (isInFront) opening.current = measurement;
  }, [isInFront]);
  useEffect(() => {
    if (!isInFront || !interactive || !measurement || measurement !== opening.current) return;
    const { source, start } = measurement;
    endMeasurement();
    const timeToInteractiveMillis = Math.round(performance.now() - start);
    profiler?.onReportPrepared({ source, destinationScreen: screenName, timeToInteractiveMillis });
  }, [isInFront, interactive, screenName]);
  return children;
}
