import { runInThisContext } from 'node:vm';

/** For tests: the device is in this time zone from now on. Only the process outside the test's own can set it. */
export function setDeviceTimeZone(timeZone: string): void {
  runInThisContext(`process.env.TZ = '${timeZone}'`);
}
