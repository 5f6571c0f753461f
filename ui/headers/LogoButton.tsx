import { RouteNames } from '@/shared/navigation/routeNames';
import { TouchableIcon } from '../controls/TouchableIcon';
import type { HeaderNavigation } from './headerTypes';

interface LogoButtonProps {
  navigation?: HeaderNavigation;
  /** Whether the customer is on the dashboard already. Then the logo can't be pressed. */
  isHome: boolean;
  onPress: () => void;
}

/** The logo in the middle of a header. It leads to the dashboard if a navigator around the screen has that route. */
export function LogoButton({ navigation, isHome, onPress }: LogoButtonProps) {
  const routeNames = [navigation, navigation?.getParent()].flatMap(
    (navigator) => navigator?.getState()?.routeNames ?? [],
  );
  return (
    <TouchableIcon
      iconName="VarboLogoFull"
      colorMode="dark"
      color="green"
      width={79}
      height={33}
      disabled={isHome || !routeNames.includes(RouteNames.DASHBOARD)}
      testID="nav-header-logo"
      accessibilityLabel="Varbo logo"
      tracking={{ params: { id: 'varbo-logo', label: 'varbo logo' } }}
      onPress={onPress}
    />
  );
}
