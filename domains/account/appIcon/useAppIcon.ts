import { useEffect, useState } from 'react';
import { ChangeIcon } from '@/platform/appIcon';
import { mixpanelTrack } from '@/services/analytics';
import { ddWarn } from '@/services/logging';
import { TrackingAction, TrackingItem } from '@/shared/domain/tracking';
import { APP_ICON } from './appIcons';

const track = (item: TrackingItem, action: TrackingAction, params?: { icon: string }) =>
  mixpanelTrack(`change_app_icon_${item}_${action}`, params);

/** The app's icon on the phone, `undefined` as long as it is unknown, and a function to choose another. */
export function useAppIcon() {
  const [icon, setIcon] = useState<string>();

  useEffect(() => {
    track(TrackingItem.SCREEN, TrackingAction.VIEWED);
    ChangeIcon.getIcon().then(
      (name) => setIcon(name ?? APP_ICON.DEFAULT),
      (error) => ddWarn('Get current app icon error', { error }),
    );
  }, []);

  const choose = async (chosen: string) => {
    if (chosen === icon) return;
    track(TrackingItem.BUTTON, TrackingAction.PRESSED, { icon: chosen });
    try {
      const name = await ChangeIcon.changeIcon(chosen === APP_ICON.DEFAULT ? null : chosen);
      setIcon(name ?? APP_ICON.DEFAULT);
    } catch (error) {
      ddWarn('Set app icon error', { error });
    }
  };

  return { icon, choose };
}
