import Constants from 'expo-constants';

/** Links that begin with it open the app. */
export const APP_SCHEME = String(Constants.expoConfig?.scheme);
