import type { ReactElement } from 'react';
import type { Target } from '@/shared/navigation/routeParams';
import type { ColorMode } from '@/shared/theme/colors';
import type { IconName } from '../icons/Icon';

/** What the headers need of a screen's navigation object. */
export interface HeaderNavigation {
  /** Its answer changes while the object stays the same: hence 'use no memo' in the headers. */
  canGoBack(): boolean;
  goBack(): void;
  navigate(...target: Target): void;
  getState(): { routeNames: string[] } | undefined;
  getParent(): HeaderNavigation | undefined;
}

/** The screen that a header stands over. */
export interface HeaderScreen {
  navigation?: HeaderNavigation;
  route?: { name: string; params?: object };
  /** Called in place of going back. With it the back button shows even if there is no screen to go back to. */
  onBack?: () => void;
}

/** The options of a header. Where the header gets the `route`, the route's parameters take precedence. */
export interface HeaderOptions {
  /** Stands in for the back button; "none" leaves the place empty. */
  left?: ReactElement | 'none';
  /** "close" also hides the back button. */
  right?: ReactElement | 'close';
  mode?: ColorMode;
  transparent?: boolean;
  /** Leaves out the room for the device's status bar. */
  insetsDisabled?: boolean;
  /** The icon of the back button. */
  leftIconName?: IconName;
  /** Which page stands beneath the header, if the screen has several. */
  page?: string | number;
}
