import { isValidElement, type ReactElement } from 'react';
import { destinations } from '@/shared/navigation/destinations';
import { RouteNames } from '@/shared/navigation/routeNames';
import { HeaderBar } from './HeaderBar';
import { HeaderIcon } from './HeaderIcon';
import type { HeaderOptions, HeaderScreen } from './headerTypes';
import { LogoButton } from './LogoButton';

interface NavHeaderOptions extends Omit<HeaderOptions, 'right'> {
  /** What stands in the middle: true for the Varbo logo, or an element of the screen's own. */
  logo?: ReactElement | boolean;
  right?: HeaderOptions['right'] | 'menu';
}

/** A header that can show the Varbo logo in its middle. For a title there is `TitleNavHeader`. */
export function NavHeader({ navigation, route, onBack, ...props }: HeaderScreen & NavHeaderOptions) {
  'use no memo';
  const { logo, right, ...options }: NavHeaderOptions = { ...props, ...route?.params };
  const menu = (
    <HeaderIcon
      iconName="Menu"
      colorMode={options.mode ?? 'light'}
      width={29}
      height={17}
      testID="nav-header-menu-btn"
      accessibilityLabel="Menu"
      tracking={{ params: { id: 'overflow-menu', label: 'Menu' } }}
      onPress={() => navigation?.navigate(RouteNames.ACCOUNT_STACK, { screen: RouteNames.ACCOUNT_HOME })}
    />
  );
  return (
    <HeaderBar
      {...options}
      navigation={navigation}
      route={route}
      onBack={onBack}
      right={right === 'menu' ? menu : right}
    >
      {isValidElement(logo)
        ? logo
        : logo && (
            <LogoButton
              navigation={navigation}
              isHome={route?.name === RouteNames.TAB_STACK}
              onPress={() => navigation?.navigate(...destinations.dashboard())}
            />
          )}
    </HeaderBar>
  );
}
