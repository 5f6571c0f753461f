import Constants from 'expo-constants';
import { localOrigin } from '@/platform/localOrigin';
import type { DeploymentSettings } from './settingsTypes';

// "{ORIGIN}" stands for the local back end, whose address depends on where the app runs.
const given: string = Constants.expoConfig?.extra?.settings;

/** What a deployment sets: hosts, keys and ids. See settings/local.json. */
export const settings: DeploymentSettings = JSON.parse(given.replaceAll('{ORIGIN}', localOrigin()));
