const PREFIX = 'varbo.secure.';

/*
 * The browser has no key store. So that a customer comes back to a locked app after a reload, the entries lie in
 * its local storage, open to whoever uses this browser profile. Phones have the real one.
 */

export async function getItemAsync(key: string): Promise<string | null> {
  return localStorage.getItem(PREFIX + key);
}

export async function setItemAsync(key: string, value: string): Promise<void> {
  localStorage.setItem(PREFIX + key, value);
}

export async function deleteItemAsync(key: string): Promise<void> {
  localStorage.removeItem(PREFIX + key);
}
