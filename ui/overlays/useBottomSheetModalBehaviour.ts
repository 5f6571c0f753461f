import { useRef, useState } from 'react';
import type { BottomSheetHandle } from './BottomSheetModal';

/** Returns a ref for a bottom sheet, functions that open and close it, and whether the screen has it open. */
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
