import { useRef, useState } from 'react';
import type { BottomSheetHandle } from './BottomSheetModal';

/** One bottom sheet of a screen: its reference, and whether the screen has it open. */
export function useBottomSheetModalBehaviour() {
  const sheetModalRef = useRef<BottomSheetHandle>(null);
  const [sheetModalVisible, setSheetModalVisible] = useState(false);

  const handleOpen = () => {
    sheetModalRef.current?.present();
    setSheetModalVisible(true);
  };
  const handleClose = () => {
    sheetModalRef.current?.dismiss();
    setSheetModalVisible(false);
  };
  return { sheetModalRef, sheetModalVisible, handleOpen, handleClose };
}
