import { useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { Config } from '@/shared/config/buildConfig';
import { StatuspageStatus } from '@/shared/statuspage/incidents';
import { useStatuspage } from '@/shared/statuspage/StatuspageProvider';
import { authActiveRouterSelector } from '@/state/auth/selectors';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { chooseScene } from './scene';

/** Test builds never have to update. An outage is known by its feature flag or from the status page. */
export function useScene() {
  const isUpdateForced = useLDFlag(BooleanFlag.FORCE_UPDATE) ?? false;
  const isOutageOn = useLDFlag(BooleanFlag.OUTAGE) ?? false;
  const { app: incident } = useStatuspage();
  const activeRouter = useSelector(authActiveRouterSelector);
  return chooseScene({
    mustUpdate: isUpdateForced && !Config.IS_TEST_BUILD,
    isOut: isOutageOn || (incident?.status ?? 0) >= StatuspageStatus.major_outage,
    activeRouter,
  });
}
