import { useEffect } from 'react';
import { Platform } from 'react-native';
import { useSelector } from 'react-redux';
import { mixpanelRegisterSuperProperties } from '@/services/analytics';
import { useCountry } from '@/state/app/useCountry';
import { authActiveRouterSelector } from '@/state/auth/selectors';

/** Adds the country and the platform to every analytics event. */
export function useCountryProperties() {
  const { alphaCode } = useCountry();
  const activeRouter = useSelector(authActiveRouterSelector);

  // biome-ignore lint/correctness/useExhaustiveDependencies: analytics forgets these properties when a session ends.
  useEffect(() => {
    mixpanelRegisterSuperProperties({
      AppCountry: alphaCode,
      event_region: alphaCode.toLowerCase(),
      event_library: Platform.OS,
    });
  }, [alphaCode, activeRouter]);
}
