import { runInThisContext } from 'node:vm';

/** From now on the device is in this time zone. A test's own `process.env` is a copy, which has no effect. */
export function setDeviceTimeZone(timeZone: string): void {
  runInThisContext(`process.env.TZ = '${timeZone}'`);
}
