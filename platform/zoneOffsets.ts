/*
 * @date-fns/tz has the script engine write a time zone's offset, which the engine of phones can't do. That engine
 * can write the zone's local time, though, and the offset is the difference between that time and UTC.
 */
const Native = Intl.DateTimeFormat;

const CLOCK: Intl.DateTimeFormatOptions = {
  year: 'numeric',
  month: 'numeric',
  day: 'numeric',
  hour: 'numeric',
  minute: 'numeric',
  hourCycle: 'h23',
};

/** Writes nothing but the offset, such as "GMT-05:00". */
function offsetFormat(timeZone: string | undefined) {
  const clock = new Native('en-US', { ...CLOCK, timeZone });
  return {
    format(date: Date | number) {
      const shown = clock.formatToParts(date).map(({ type, value }) => [type, Number(value)]);
      const { year, month, day, hour, minute } = Object.fromEntries(shown);
      // Some phones call midnight 24 o'clock.
      const there = Date.UTC(year, month - 1, day, hour % 24, minute) / 60_000;
      const offset = there - Math.floor(Number(date) / 60_000);
      const [hours, minutes] = [Math.floor(Math.abs(offset) / 60), Math.abs(offset) % 60];
      return `GMT${offset < 0 ? '-' : '+'}${twoDigits(hours)}:${twoDigits(minutes)}`;
    },
  };
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

Intl.DateTimeFormat = new Proxy(Native, {
  construct: (_, [locales, options]: ConstructorParameters<typeof Native>) =>
    options?.timeZoneName === 'longOffset' ? offsetFormat(options.timeZone) : new Native(locales, options),
});
