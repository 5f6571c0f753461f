/** Taken from its own module, so that a browser loads the sheets themselves with the first screen that has one. */
export { default as SheetProvider } from '@gorhom/bottom-sheet/lib/module/components/bottomSheetModalProvider';
