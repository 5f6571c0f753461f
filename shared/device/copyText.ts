import { setStringAsync } from 'expo-clipboard';
import { toast } from './toast';

/** Android briefly shows what was copied. A sensitive text appears as dots. */
const copier = (isSensitive: boolean) => async (text: string, said?: string) => {
  const isCopied = await setStringAsync(text, { android: { isSensitive } });
  if (isCopied && said) toast.success(said);
  return isCopied;
};

/** Puts a text on the clipboard, then shows `said` if that is given. Answers whether the text was copied. */
export const copyText = copier(false);

/** The same for card data. */
export const copySecret = copier(true);
