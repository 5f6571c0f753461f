import { useContext } from 'react';
import { SheetFieldContext } from './SheetFieldContext';

/** Lets a text field tell the sheet around it about its focus, so that the sheet keeps it above the keyboard. */
export const useSheetField = () => useContext(SheetFieldContext);
