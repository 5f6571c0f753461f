import type { ImageURISource } from 'react-native';
import type { showTabIcon as onPhones } from './tabIcon';

const PICTURES: Record<string, ImageURISource> = {
  AppIconPride: require('@/shared/assets/img/app-icon-pride.png'),
};

const tabIcon = document.querySelector<HTMLLinkElement>('link[rel=icon]');
const standard = tabIcon?.href ?? '';

export const showTabIcon: typeof onPhones = (name) => {
  if (tabIcon) tabIcon.href = PICTURES[name ?? '']?.uri ?? standard;
};
