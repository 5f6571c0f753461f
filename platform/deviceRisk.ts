import { nanoid } from '@reduxjs/toolkit';
import { guarded } from './guarded';
import { tell } from './journal';

const SDK = 'deviceRisk';

export const DeviceRiskDataSources = {
  device: 'Device',
  accelerometer: 'Accelerometer',
  motion: 'Motion',
  magnetometer: 'Magnetometer',
  locale: 'Locale',
  location: 'Location',
  advertising: 'Advertising',
  pedometer: 'Pedometer',
  network: 'Network',
  accessibility: 'Accessibility',
  external: 'External',
} as const;
export type DeviceRiskDataSource = (typeof DeviceRiskDataSources)[keyof typeof DeviceRiskDataSources];

let hasConsent = false;
let hasTracker = false;

export const deviceRisk = guarded(SDK, {
  async toggleUserConsent(isGiven: boolean): Promise<void> {
    tell(SDK, 'toggleUserConsent', isGiven);
    hasConsent = isGiven;
  },
  async setTracker(key: string, sources: DeviceRiskDataSource[]): Promise<void> {
    tell(SDK, 'setTracker', key, sources);
    hasTracker = true;
  },
  async sendData(): Promise<{ deviceRiskSessionId: string }> {
    tell(SDK, 'sendData');
    if (!hasConsent || !hasTracker) throw new Error('Device risk has no consent or no tracker');
    return { deviceRiskSessionId: nanoid() };
  },
});
