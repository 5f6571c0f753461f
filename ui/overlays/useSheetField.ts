import { useContext } from 'react';
import { SheetFieldContext } from './SheetFieldContext';

/** What a text field tells the sheet around it, so that it stays above the keyboard. */
export const useSheetField = () => useContext(SheetFieldContext);
