import { runInThisContext } from 'node:vm';

/** Puts the device into this time zone. A test's own `process.env` is a copy, so a change there has no effect. */
export function setDeviceTimeZone(timeZone: string): void {
  runInThisContext(`process.env.TZ = '${timeZone}'`);
}
