import { localOrigin } from '@/platform/localOrigin';
import type { DeploymentSettings } from './settingsTypes';

// Put in by babel.config.js. "{ORIGIN}" stands for the local back end, whose address depends on where the app runs.
const given = String(process.env.VARBO_DEPLOYMENT);

/** What a deployment sets: hosts, keys and ids. See settings/local.json. */
export const settings: DeploymentSettings = JSON.parse(given.replaceAll('{ORIGIN}', localOrigin()));
