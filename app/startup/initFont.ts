import { loadAsync } from 'expo-font';
import { mixpanelTimeEvent, mixpanelTrack } from '@/services/analytics';

// The families keep the names that the typography knows; the typeface itself can be exchanged here.
const FONTS = {
  'circular-black': require('@/shared/assets/fonts/Figtree_Black.ttf'),
  'circular-black-italic': require('@/shared/assets/fonts/Figtree_Black_Italic.ttf'),
  'circular-book': require('@/shared/assets/fonts/Figtree_Book.ttf'),
  'circular-book-italic': require('@/shared/assets/fonts/Figtree_Book_Italic.ttf'),
  'circular-medium': require('@/shared/assets/fonts/Figtree_Medium.ttf'),
  'circular-medium-italic': require('@/shared/assets/fonts/Figtree_Medium_Italic.ttf'),
  'circular-bold': require('@/shared/assets/fonts/Figtree_Bold.ttf'),
  'circular-bold-italic': require('@/shared/assets/fonts/Figtree_Bold_Italic.ttf'),
};

/** True once every family is there; fails when one can't be loaded. */
export async function initFont(): Promise<true> {
  mixpanelTimeEvent('app_init_load_fonts');
  await loadAsync(FONTS);
  mixpanelTrack('app_init_load_fonts');
  return true;
}
