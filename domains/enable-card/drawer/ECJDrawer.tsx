import { useLayoutEffect, useRef } from 'react';
import type { ECJParams } from '@/shared/domain/ecjParams';
import { type BottomSheetHandle, BottomSheetModal } from '@/ui/overlays/BottomSheetModal';
import { DrawerContent } from './DrawerContent';
import { Footer } from './Footer';
import { useDrawerJourney } from './useDrawerJourney';

interface ECJDrawerProps {
  params: ECJParams;
  /** Called when the drawer has slid down, whatever closed it. */
  onClosed: () => void;
}

/** One opening of the drawer in which a purchase is set up. */
export function ECJDrawer({ params, onClosed }: ECJDrawerProps) {
  const sheet = useRef<BottomSheetHandle>(null);
  const { onContinuePress, setUnlockChannel, onRetry, ...journey } = useDrawerJourney(params, () =>
    sheet.current?.dismiss(),
  );

  // A layout effect, so that the sheet starts to open in the first frame.
  useLayoutEffect(() => sheet.current?.present(), []);

  return (
    <BottomSheetModal
      ref={sheet}
      onDismiss={onClosed}
      footer={
        !journey.loading && (
          <Footer
            {...journey}
            isVarboAnywhere={params.isVarboAnywhere ?? false}
            onContinuePress={onContinuePress}
          />
        )
      }
    >
      <DrawerContent {...params} {...journey} onChannelPress={setUnlockChannel} onRetry={onRetry} />
    </BottomSheetModal>
  );
}
