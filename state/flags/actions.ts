import type { FlagKey } from '@/services/flags/flagKeys';
import { createApiAction } from '@/shared/store/apiAction';
import type { FlagsState, FlagValue } from './types';

/** `identify`: the flag service has just been told who the customer is. */
export const fetchFeatureFlags = createApiAction<{ identify: boolean }, FlagsState>(
  '@FLAGS/FETCH_FEATURE_FLAGS',
);
/** Ends once the signed-in customer's own flags are there, or could not be fetched. */
export const fetchFeatureFlagsIdentify = createApiAction('@FLAGS/FETCH_FEATURE_FLAGS_IDENTIFY');
export const fetchSingleFeatureFlag = createApiAction<
  { flag: FlagKey; defaultValue?: FlagValue },
  { flag: FlagKey; value: FlagValue }
>('@FLAGS/FETCH_SINGLE_FEATURE_FLAG');
