import { nanoid } from '@reduxjs/toolkit';
import { guarded } from './guarded';
import { tell } from './journal';

const SDK = 'analytics';

export type AnalyticsProperties = Record<string, unknown>;

export type AnalyticsInstance = ReturnType<typeof createInstance>;

/** `journal` notes each event as a call of `track`, without the super properties that every event carries. */
export const analytics = guarded(SDK, {
  async initialise(token: string): Promise<AnalyticsInstance> {
    tell(SDK, 'initialise', token);
    return guarded(SDK, createInstance());
  },
});

function createInstance() {
  let distinctId = nanoid();
  let superProperties: AnalyticsProperties = {};
  const timers = new Map<string, number>();

  return {
    setServerURL(url: string) {
      tell(SDK, 'setServerURL', url);
    },
    identify(id: string) {
      tell(SDK, 'identify', id);
      distinctId = id;
    },
    alias(id: string, previousId: string) {
      tell(SDK, 'alias', id, previousId);
    },
    async getDistinctId(): Promise<string> {
      return distinctId;
    },
    /** Every later event carries these properties too. */
    registerSuperProperties(properties: AnalyticsProperties) {
      tell(SDK, 'registerSuperProperties', properties);
      superProperties = { ...superProperties, ...properties };
    },
    async getSuperProperties(): Promise<AnalyticsProperties> {
      return superProperties;
    },
    async setUserProperty(name: string, value: unknown): Promise<void> {
      tell(SDK, 'setUserProperty', name, value);
    },
    /** Starts a timer: the next event of this name carries the seconds that have passed since. */
    timeEvent(name: string) {
      timers.set(name, Date.now());
    },
    track(name: string, properties: AnalyticsProperties = {}) {
      const start = timers.get(name);
      timers.delete(name);
      const duration = start === undefined ? {} : { $duration: (Date.now() - start) / 1000 };
      tell(SDK, 'track', name, { ...properties, ...duration });
    },
    /** Starts over as a new anonymous person without super properties. */
    reset() {
      tell(SDK, 'reset');
      distinctId = nanoid();
      superProperties = {};
    },
  };
}
