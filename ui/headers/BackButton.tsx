import { screenToEventParamMap } from '@/shared/navigation/screenToEventParamMap';
import type { ColorMode } from '@/shared/theme/colors';
import type { IconName } from '../icons/Icon';
import { HeaderIcon } from './HeaderIcon';
import type { HeaderScreen } from './headerTypes';

interface BackButtonProps extends Pick<HeaderScreen, 'route'> {
  mode: ColorMode;
  iconName: IconName;
  onPress: () => void;
}

export const BackButton = ({ route, mode, iconName, onPress }: BackButtonProps) => (
  <HeaderIcon
    iconName={iconName}
    colorMode={mode}
    color={mode === 'dark' ? 'white' : 'black'}
    width={12}
    height={21}
    testID="nav-header-back-btn"
    accessibilityLabel="Back"
    trackingProperties={backTracking(route)}
    onPress={onPress}
  />
);

/** Names the analytics event after the screen that the customer leaves. */
function backTracking(route: HeaderScreen['route']) {
  const screen = route && screenToEventParamMap[route.name];
  if (!screen) return undefined;
  const params: Record<string, unknown> = { ...route.params };
  return {
    event_name: `${screen.analyticsScreenName}_back`,
    screen_name: screen.analyticsScreenName,
    domain: screen.domain ?? params.domain ?? null,
    feature: screen.feature ?? params.feature ?? null,
    sub_feature: screen.sub_feature ?? params.sub_feature ?? null,
  };
}
