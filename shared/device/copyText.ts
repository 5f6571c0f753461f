import { setStringAsync } from 'expo-clipboard';
import { toast } from './toast';

/** Android shows what was copied: what is sensitive, as dots. */
const copier = (isSensitive: boolean) => async (text: string, said?: string) => {
  const isCopied = await setStringAsync(text, { android: { isSensitive } });
  if (isCopied && said) toast.success(said);
  return isCopied;
};

/** Puts a text on the clipboard, and says so where that is given. Whether it is there now. */
export const copyText = copier(false);

/** The same for card data. */
export const copySecret = copier(true);
