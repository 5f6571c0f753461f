import {
  type PageIncident,
  type PageMaintenance,
  processLiveIncidents,
  processScheduledIncidents,
} from './incidents';

const IDS = { web: 'web-id', app: 'app-id', app_onboarding: 'onboarding-id' };

const incident = (id: string, status: string, updated_at = '2026-03-10T12:00:00Z'): PageIncident => ({
  id,
  name: `Incident ${id}`,
  updated_at,
  components: [
    { id: 'other-id', status: 'major_outage' },
    { id: 'app-id', status },
  ],
  incident_updates: [{ body: `Latest on ${id}` }, { body: 'Earlier' }],
});

const maintenance = (id: string, scheduled_for: string, status = 'scheduled'): PageMaintenance => ({
  ...incident(id, 'operational'),
  status,
  scheduled_for,
});

test('the most severe incident is reported, even if another one has changed since', () => {
  const incidents = [
    incident('worst', 'major_outage', '2026-03-10T08:00:00Z'),
    incident('latest', 'partial_outage', '2026-03-10T14:00:00Z'),
    incident('fine', 'operational', '2026-03-10T15:00:00Z'),
  ];
  expect(processLiveIncidents(incidents, IDS)).toEqual({
    app: {
      id: 'worst',
      status: 3,
      name: 'Incident worst',
      message: 'Latest on worst',
      lastUpdated: new Date('2026-03-10T08:00:00Z'),
    },
  });
});

test.each([
  ['2026-03-10T12:00:00Z', '2026-03-10T13:00:00Z', 'b'],
  // The same moment, written in two time zones: the later in the list counts.
  ['2026-03-10T12:00:00Z', '2026-03-10T04:00:00-08:00', 'b'],
  ['2026-03-10T12:00:00Z', '2026-03-10T03:59:00-08:00', 'a'],
])('of two equally severe incidents changed at %s and %s, %s is reported', (first, second, told) => {
  const incidents = [incident('a', 'partial_outage', first), incident('b', 'partial_outage', second)];
  expect(processLiveIncidents(incidents, IDS).app?.id).toBe(told);
});

test('the earliest maintenance that is not over is reported', () => {
  const maintenances = [
    maintenance('over', '2026-03-01T00:00:00Z', 'completed'),
    maintenance('later', '2026-03-20T00:00:00Z'),
    maintenance('running', '2026-03-10T00:00:00Z', 'in_progress'),
    maintenance('same time', '2026-03-10T00:00:00Z'),
  ];
  expect(processScheduledIncidents(maintenances, IDS).app).toMatchObject({ id: 'same time', status: 0 });
});

test('an unknown status is refused, and so is an incident without an update', () => {
  expect(() => processLiveIncidents([incident('a', 'on fire')], IDS)).toThrow('"on fire"');
  const silent = { ...incident('a', 'major_outage'), incident_updates: [] };
  expect(() => processLiveIncidents([silent], IDS)).toThrow('without an update');
});
