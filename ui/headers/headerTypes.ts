import type { ReactElement } from 'react';
import type { Target } from '@/shared/navigation/routeParams';
import type { ColorMode } from '@/shared/theme/colors';
import type { IconName } from '../icons/Icon';

/** What the headers need of a screen's navigation object. */
export interface HeaderNavigation {
  /** Its answer changes while the object stays the same: hence 'use no memo' in the headers. */
  canGoBack(): boolean;
  isFocused(): boolean;
  goBack(): void;
  navigate(...target: Target): void;
  getState(): { routeNames: string[] } | undefined;
  getParent(): HeaderNavigation | undefined;
}

/** The screen that a header stands over. */
export interface HeaderScreen {
  navigation?: HeaderNavigation;
  route?: { name: string; params?: object };
  /** Stands in for going back, and shows the back button wherever the screen stands. */
  onBack?: () => void;
}

/** What a screen can also choose through the parameters of its route, which come first. */
export interface HeaderOptions {
  /** Stands in for the back button; "none" leaves the place empty. */
  left?: ReactElement | 'none';
  /** "close" also hides the back button. */
  right?: ReactElement | 'close';
  mode?: ColorMode;
  transparent?: boolean;
  /** The bar keeps no room for the status bar. */
  insetsDisabled?: boolean;
  /** Of the back button. */
  leftIconName?: IconName;
}
