import axios from 'axios';
import { LONGEST_REQUEST } from '@/shared/config/constants';
import { settings } from '@/shared/config/settings';
import { formatString } from '@/shared/domain/text';
import type { PageIncident, PageMaintenance } from './incidents';

export interface StatuspageSource {
  /** Of the hosted status page. */
  pageId: string | null;
  /** A test status server, asked in place of the hosted page. */
  devUrl: string | null;
}

/** The incidents that aren't resolved yet. */
export async function fetchIncidents({ pageId, devUrl }: StatuspageSource): Promise<PageIncident[]> {
  if (devUrl) return get(`${devUrl}/incidents/unresolved`);
  return (await get(`${getPageURL(pageId)}/incidents/unresolved.json`)).incidents;
}

/** All scheduled maintenances, including those that are over. */
export async function fetchMaintenances({ pageId, devUrl }: StatuspageSource): Promise<PageMaintenance[]> {
  if (devUrl) return get(`${devUrl}/incidents/scheduled`);
  return (await get(`${getPageURL(pageId)}/scheduled-maintenances.json`)).scheduled_maintenances;
}

function getPageURL(pageId: string | null): string {
  return formatString(settings.app.STATUSPAGE_URL_TEMPLATE, { PAGE_ID: pageId ?? '' });
}

/** Uses plain `axios`: the address is another company's, and nothing of the customer's session may go there. */
async function get(url: string) {
  return (await axios.get(url, { timeout: LONGEST_REQUEST })).data;
}
