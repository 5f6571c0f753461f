import { setStringAsync } from 'expo-clipboard';
import { toast } from './toast';

/** Puts a text on the clipboard, and says so where that is given. Whether it is there now. */
export async function copyText(text: string, said?: string) {
  const isCopied = await setStringAsync(text);
  if (isCopied && said) toast.success(said);
  return isCopied;
}
