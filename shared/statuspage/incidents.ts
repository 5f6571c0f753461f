import { compareAsc, parseISO } from 'date-fns';

/** The parts of the service that the status page reports on. */
export const StatuspageComponentKey = { WEB: 'web', APP: 'app', APP_ONBOARDING: 'app_onboarding' } as const;
export type StatuspageComponentKey = (typeof StatuspageComponentKey)[keyof typeof StatuspageComponentKey];

/** The higher, the more severe. */
export const StatuspageStatus = {
  scheduled: 0,
  degraded_performance: 1,
  partial_outage: 2,
  major_outage: 3,
  under_maintenance: 4,
} as const;
export type StatuspageStatus = (typeof StatuspageStatus)[keyof typeof StatuspageStatus];

export interface StatuspageIncident {
  id: string;
  status: StatuspageStatus;
  name: string;
  message: string;
  lastUpdated: Date;
}

export type StatuspageIncidents = { [Key in StatuspageComponentKey]?: StatuspageIncident };

/** The status page's ids of the components. */
export type StatuspageComponentIDs = { [Key in StatuspageComponentKey]?: string };

export interface PageComponent {
  id: string;
  status: string;
}

/** An incident as the status page sends it. */
export interface PageIncident {
  id: string;
  name: string;
  updated_at: string;
  components: PageComponent[];
  /** The latest first. */
  incident_updates: { body: string }[];
}

export interface PageMaintenance extends PageIncident {
  status: string;
  scheduled_for: string;
}

export function matchComponent(components: PageComponent[], id: string): PageComponent | undefined {
  return components.find((component) => component.id === id);
}

/** The most severe incident of each component. Of equally severe ones, the one that changed last counts. */
export function processLiveIncidents(
  incidents: PageIncident[],
  componentIDs: StatuspageComponentIDs,
): StatuspageIncidents {
  return mapComponents(componentIDs, (id) => {
    const affected = incidents
      .map((incident) => ({ incident, status: matchComponent(incident.components, id)?.status }))
      .filter(({ status }) => status !== undefined && status !== 'operational')
      .map(({ incident, status }) => toIncident(incident, toSeverity(status)));
    return affected.sort((a, b) => a.status - b.status || compareAsc(a.lastUpdated, b.lastUpdated)).at(-1);
  });
}

/** For each component, the planned maintenance that comes first. */
export function processScheduledIncidents(
  maintenances: PageMaintenance[],
  componentIDs: StatuspageComponentIDs,
): StatuspageIncidents {
  return mapComponents(componentIDs, (id) => {
    const [first] = maintenances
      .filter(({ status, components }) => status !== 'completed' && matchComponent(components, id))
      .reverse()
      .sort((a, b) => compareAsc(parseISO(a.scheduled_for), parseISO(b.scheduled_for)));
    return first && toIncident(first, StatuspageStatus.scheduled);
  });
}

function mapComponents(
  componentIDs: StatuspageComponentIDs,
  findIncident: (id: string) => StatuspageIncident | undefined,
): StatuspageIncidents {
  return Object.fromEntries(Object.entries(componentIDs).map(([key, id]) => [key, findIncident(id)]));
}

function toSeverity(status: string | undefined): StatuspageStatus {
  const severity = Object.entries(StatuspageStatus).find(([name]) => name === status)?.[1];
  if (severity === undefined) throw new Error(`The status page sent the unknown status "${status}"`);
  return severity;
}

function toIncident(incident: PageIncident, status: StatuspageStatus): StatuspageIncident {
  const [update] = incident.incident_updates;
  if (!update) throw new Error(`The status page sent incident ${incident.id} without an update`);
  return {
    id: incident.id,
    status,
    name: incident.name,
    message: update.body,
    lastUpdated: parseISO(incident.updated_at),
  };
}
