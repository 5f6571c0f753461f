import { createContext, type ReactNode, useContext, useEffect, useEffectEvent, useState } from 'react';
import { fetchIncidents, fetchMaintenances, type StatuspageSource } from './fetchIncidents';
import {
  processLiveIncidents,
  processScheduledIncidents,
  type StatuspageComponentIDs,
  type StatuspageComponentKey,
  type StatuspageIncident,
  type StatuspageIncidents,
} from './incidents';

/** Empty until the status page first answered, then with an entry for each component. */
export type StatuspageRecord = { [Key in StatuspageComponentKey]?: StatuspageIncident | null };

export const StatuspageContext = createContext<StatuspageRecord>({});

export const useStatuspage = (): StatuspageRecord => useContext(StatuspageContext);

interface Props extends StatuspageSource {
  /** None for a country without a status page. */
  componentIDs?: StatuspageComponentIDs;
  /** In milliseconds. */
  pollTime: number;
  errorCallback: (error: unknown) => void;
  children: ReactNode;
}

/** Gives the components inside it what the status page reports on the service. */
export function StatuspageProvider({
  pageId,
  devUrl,
  componentIDs,
  pollTime,
  errorCallback,
  children,
}: Props) {
  const [record, setRecord] = useState<StatuspageRecord>({});
  const [maintenances, setMaintenances] = useState<StatuspageIncidents>({});

  const readMaintenances = useEffectEvent(async (ids: StatuspageComponentIDs = {}) => {
    try {
      setMaintenances(processScheduledIncidents(await fetchMaintenances({ pageId, devUrl }), ids));
    } catch (error) {
      errorCallback(error);
    }
  });

  const readIncidents = useEffectEvent(async (planned: StatuspageIncidents) => {
    try {
      const live = processLiveIncidents(await fetchIncidents({ pageId, devUrl }), componentIDs ?? {});
      setRecord({
        web: live.web ?? planned.web ?? null,
        app: live.app ?? planned.app ?? null,
        app_onboarding: live.app_onboarding ?? planned.app_onboarding ?? null,
      });
    } catch (error) {
      errorCallback(error);
    }
  });

  useEffect(() => {
    readMaintenances(componentIDs);
  }, [componentIDs]);

  // When the list of maintenances changes, incidents are fetched again at once, and `pollTime` starts anew.
  useEffect(() => {
    readIncidents(maintenances);
    const timer = setInterval(() => readIncidents(maintenances), pollTime);
    return () => clearInterval(timer);
  }, [maintenances, pollTime]);

  return <StatuspageContext value={record}>{children}</StatuspageContext>;
}
