import type { ReactNode } from 'react';
import { guarded } from './guarded';
import { tell } from './journal';

const SDK = 'remoteLogging';

export type LogLevel = 'debug' | 'info' | 'warn' | 'error';
export type LogContext = Record<string, unknown>;

export interface AutoInstrumentation {
  trackErrors: boolean;
  trackInteractions: boolean;
  trackResources: boolean;
  firstPartyHosts: string[];
  resourceTracingSamplingRate: number;
}

export interface RemoteLoggingConfiguration {
  clientToken: string;
  environmentName: string;
  rumAppId: string;
  trackInteractions: boolean;
  trackResources: boolean;
  trackErrors: boolean;
  nativeCrashReportEnabled: boolean;
  sessionSamplingRate: number;
  site: string;
  versionSuffix?: string;
}

/** What view tracking needs of the navigation container's reference. */
export interface TrackedNavigation {
  addListener(event: 'state', listener: () => void): () => void;
  getCurrentRoute(): { name: string } | undefined;
}

interface ProviderProps {
  configuration: AutoInstrumentation;
  children: ReactNode;
}

/** Wraps the app, so that the vendor's SDK can observe it. This stand-in only draws the app. */
export function DatadogProvider({ children }: ProviderProps) {
  return children;
}

let stopTracking = () => {};

export const remoteLogging = guarded(SDK, {
  async initialise(configuration: RemoteLoggingConfiguration): Promise<void> {
    tell(SDK, 'initialise', configuration);
  },
  log(level: LogLevel, message: string, context: LogContext) {
    tell(SDK, level, message, context);
  },
  /** An empty record clears the user. */
  async setUser(user: Record<string, unknown>): Promise<void> {
    tell(SDK, 'setUser', user);
  },
  /** Replaces all attributes that every entry carries. */
  setAttributes(attributes: Record<string, unknown>) {
    tell(SDK, 'setAttributes', attributes);
  },
  addAction(type: 'tap', name: string, context: LogContext) {
    tell(SDK, 'addAction', type, name, context);
  },
  /** From now on, each change of the current screen is logged as a view. */
  startTrackingViews(navigation: TrackedNavigation) {
    stopTracking();
    let current: string | undefined;
    const trackView = () => {
      const name = navigation.getCurrentRoute()?.name;
      if (name && name !== current) tell(SDK, 'view', name);
      current = name;
    };
    stopTracking = navigation.addListener('state', trackView);
    trackView();
  },
});
