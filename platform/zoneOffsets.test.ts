const longOffset = (timeZone: string) =>
  new Intl.DateTimeFormat('en-US', { timeZone, timeZoneName: 'longOffset' });

const ZONES = ['America/New_York', 'Asia/Kolkata', 'Pacific/Auckland'];
const MOMENTS = [
  '2024-01-01T05:00:00Z',
  '2024-02-29T23:59:59.999Z',
  // New York's clocks go forward, and back.
  '2024-03-10T06:59:59Z',
  '2024-03-10T07:00:00Z',
  '2024-11-03T05:59:59Z',
  '2024-11-03T06:00:00Z',
].map((text) => new Date(text));

const offsets = () =>
  ZONES.map((zone) => MOMENTS.map((moment) => longOffset(zone).format(moment).split('GMT')[1]));

test('phones get the same time zone offsets as other script engines', () => {
  const expected = offsets();
  require('./zoneOffsets');
  expect(longOffset('UTC').format(0)).toBe('GMT+00:00');
  expect(offsets()).toEqual(expected);
});
