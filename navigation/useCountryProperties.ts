import { useEffect } from 'react';
import { Platform } from 'react-native';
import { useSelector } from 'react-redux';
import { mixpanelRegisterSuperProperties } from '@/services/analytics';
import { useCountry } from '@/state/app/useCountry';
import { authActiveRouterSelector } from '@/state/auth/selectors';

/** Every event says where it comes from. */
export function useCountryProperties() {
  const { alphaCode } = useCountry();
  const activeRouter = useSelector(authActiveRouterSelector);

  // biome-ignore lint/correctness/useExhaustiveDependencies: analytics forgets them when a session ends.
  useEffect(() => {
    mixpanelRegisterSuperProperties({
      AppCountry: alphaCode,
      event_region: alphaCode.toLowerCase(),
      event_library: Platform.OS,
    });
  }, [alphaCode, activeRouter]);
}
