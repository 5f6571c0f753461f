import type { ImageSourcePropType } from 'react-native';
import { appIcon, appIconPride } from '@/shared/domain/images';

/** The icons to choose from, with their names on the phone. The default icon has no name there. */
export const APP_ICON = { DEFAULT: 'default', PRIDE: 'AppIconPride' } as const;
export type AppIconKey = keyof typeof APP_ICON;

export const APP_ICON_PICTURES: Record<AppIconKey, ImageSourcePropType> = {
  DEFAULT: appIcon,
  PRIDE: appIconPride,
};
