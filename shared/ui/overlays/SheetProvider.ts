/** Sheets rise over all that stands within it. */
export { BottomSheetModalProvider as SheetProvider } from '@gorhom/bottom-sheet';
