import { createApiAction } from '@/shared/store/apiAction';

export const appInitialisation = createApiAction('@INIT/APP_INITIALISATION');
export const initialiseSDKs = createApiAction('@INIT/INITIALISE_SDKS');
export const fetchStartupData = createApiAction('@AUTH/FETCH_STARTUP_DATA');
export const refreshStartupData = createApiAction('@AUTH/REFRESH_STARTUP_DATA');
